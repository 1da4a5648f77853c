namespace Qel.Vo;

/// <summary>One line that somebody says.</summary>
public sealed class TutorialDialogStep(string label)
{
    readonly List<Func<string>> _dialogTextPredicats = [];

    /// <summary>As it is to be read now.</summary>
    public string Text => LocalizationManager.Instance.Translate(label, [.. _dialogTextPredicats.Select(argument => argument())]);

    /// <summary>Fills the next gap of the text whenever the line is shown.</summary>
    public void AddDialogTextPredicat(Func<string> argument) => _dialogTextPredicats.Add(argument);
}
