namespace Qel.Vo;

/// <summary>Words that float over the field for a moment.</summary>
public sealed class GameplayHints : Component
{
    readonly PredefinedHintStyles _hintStylesLibrary = new();
    readonly List<TextAnimation> _sentences = [];

    // Before the bars of birds, and of no size of its own, so that no hint moves another.
    public GameplayHints() => Object.Size(0, 0).With(new WorldCanvas { Order = 1 }, new AutoGameplayHints(this));

    /// <summary>What the player should have time to read. Counts are not among it.</summary>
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
        Show(hint, LocalizationManager.Instance.Translate(localizationKey), worldPosition);
        Sentences.Add(hint);
    }

    public void ShowGameplayContextHint(string hintContent, Vector3 worldPosition, GameplayContextHintType type, Material? fontMaterial = null)
    {
        var hint = _hintStylesLibrary.GetHint(type)();
        if (fontMaterial != null) hint.Text.Material = fontMaterial;
        Show(hint, hintContent, worldPosition);
    }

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
