namespace Qel.Vo;

/// <summary>A line of a dialog, with an optional picture or animation beside it.</summary>
public sealed class TutorialDialogStep(TutorialDialogText row)
{
    readonly List<Func<string>> _dialogTextPredicats = [];

    public string SpriteTag => row.icon_tag;
    public string AnimationTag => row.animation_tag;

    /// <summary>The translated text with the current values in its placeholders.</summary>
    public string Text => LocalizationManager.Instance.Translate(row.label, [.. _dialogTextPredicats.Select(argument => argument())]);

    /// <summary>Adds the next placeholder's value. It is read each time the line is shown.</summary>
    public void AddDialogTextPredicat(Func<string> argument) => _dialogTextPredicats.Add(argument);
}
