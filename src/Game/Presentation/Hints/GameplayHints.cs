namespace Qel.Vo;

/// <summary>Shows short texts that float over the field.</summary>
public sealed class GameplayHints : Component
{
    readonly PredefinedHintStyles _hintStylesLibrary = new();
    readonly List<TextAnimation> _sentences = [];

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
