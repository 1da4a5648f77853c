namespace Qel.Vo;

/// <summary>One line that somebody says, with a picture or a little film beside it if its table names one.</summary>
public sealed class TutorialDialogStep(TutorialDialogText row)
{
    readonly List<Func<string>> _dialogTextPredicats = [];

    public string SpriteTag => row.icon_tag;
    public string AnimationTag => row.animation_tag;

    /// <summary>As it is to be read now.</summary>
    public string Text => LocalizationManager.Instance.Translate(row.label, [.. _dialogTextPredicats.Select(argument => argument())]);

    /// <summary>Fills the next gap of the text whenever the line is shown.</summary>
    public void AddDialogTextPredicat(Func<string> argument) => _dialogTextPredicats.Add(argument);
}
