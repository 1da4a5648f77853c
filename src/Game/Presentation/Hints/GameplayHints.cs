namespace Qel.Vo;

/// <summary>Shows short texts that float over the field.</summary>
public sealed class GameplayHints : Component
{
    const float Gap = .1f;

    // The height of the counters at the top, and the size of the corner at the top right with the library and the offers.
    const float Counters = 96, CornerWidth = 300, CornerHeight = 212;

    readonly PredefinedHintStyles _hintStylesLibrary = new();
    readonly List<TextAnimation> _sentences = [];
    readonly List<(TextAnimation Hint, Box Wanted, Box Space)> _words = [];

    // The canvas is drawn in front of the birds' bars. Its size is 0, so that hints do not move each other.
    public GameplayHints() => Object.Size(0, 0).With(new WorldCanvas { Order = 1 }, new AutoGameplayHints(this));

    /// <summary>Hints with sentences that the player should have time to read. Hints with numbers are left out.</summary>
    internal List<TextAnimation> Sentences
    {
        get
        {
            _sentences.RemoveAll(static sentence => !sentence.IsAlive());
            return _sentences;
        }
    }

    public void ShowStylizedHint(string localizationKey, Vector3 worldPosition, HintStyle style) =>
        ShowStylizedHint(localizationKey, worldPosition, _hintStylesLibrary.GetStyle(style));

    public void ShowStylizedHint(string localizationKey, Vector3 worldPosition, HintStyleData style)
    {
        var hint = _hintStylesLibrary.TextAnimationTemplate();
        (hint.Text.Material, hint.Text.Letters) = (style.Material, style.GetGradientData());
        if (ShowWords(hint, LocalizationManager.Instance.Translate(localizationKey), worldPosition)) Sentences.Add(hint);
    }

    public void ShowGameplayContextHint(string hintContent, Vector3 worldPosition, GameplayContextHintType type, Material? fontMaterial = null)
    {
        var hint = _hintStylesLibrary.GetHint(type)();
        if (fontMaterial != null) hint.Text.Material = fontMaterial;
        if (type is GameplayContextHintType.MergeX5 or GameplayContextHintType.MergeWithBonus) ShowWords(hint, hintContent, worldPosition);
        else Show(hint, hintContent, worldPosition);
    }

    // Moves words into the view and away from others, and leaves them out while the same ones are seen there.
    bool ShowWords(TextAnimation hint, string content, Vector3 place)
    {
        hint.Text.Content = content;
        _words.RemoveAll(static word => !word.Hint.IsAlive());
        var space = hint.SpaceFrom(place);
        if (_words.Exists(word => word.Hint.Text.Content == content && word.Wanted.Overlaps(space)))
        {
            hint.Object.Destroy();
            return false;
        }
        var way = FindWay(space, new(place.X, place.Y));
        _words.Add((hint, space, Moved(space, way)));
        Show(hint, content, place + new Vector3(way, 0));
        return true;
    }

    // The shortest way to a free space below the HUD, above or below other words. Words for a place outside the view stay there.
    Vector2 FindWay(Box space, Vector2 place)
    {
        var view = Camera.Main?.View is { } seen && seen.Contains(place) ? WithoutHud(seen, space.Max.X) : new(new(float.MinValue), new(float.MaxValue));
        var (least, most) = (view.Min - space.Min, view.Max - space.Max);
        var inside = Vector2.Clamp(default, least, most);
        var ways = _words.SelectMany(word => new[] { word.Space.Max.Y - space.Min.Y + Gap, word.Space.Min.Y - space.Max.Y - Gap });
        foreach (var up in ways.Prepend(inside.Y).OrderBy(Math.Abs))
        {
            var way = inside with { Y = up };
            if (up >= least.Y && up <= most.Y && !_words.Exists(word => word.Space.Overlaps(Moved(space, way)))) return way;
        }
        return inside;
    }

    // The part of the view that words with this right end can use.
    static Box WithoutHud(Box view, float right)
    {
        var unit = Screen.Scale * view.Size.Y / Screen.Size.Y;
        var isInCorner = GameLevelManager.IsCampOrInGameActivity() && right > view.Max.X - CornerWidth * unit;
        return new(view.Min, view.Max - new Vector2(0, (isInCorner ? CornerHeight : Counters) * unit));
    }

    static Box Moved(Box space, Vector2 way) => new(space.Min + way, space.Max + way);

    void Show(TextAnimation hint, string content, Vector3 worldPosition)
    {
        hint.StateOnEndAnimation = TextAnimation.ObjectStateOnEndAnimation.Destroy;
        hint.Text.Content = content;
        hint.Object.Active = false;
        Object.Add(hint);
        hint.Object.WorldPosition = worldPosition;
        hint.Object.Active = true;
    }
}
