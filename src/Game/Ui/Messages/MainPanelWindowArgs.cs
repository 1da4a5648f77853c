namespace Qel.Vo.UI;

/// <summary>Shows the texts one after the other, textDelay seconds each. Showing uses them up: make new arguments each time.</summary>
public sealed class MainPanelWindowArgs(float textDelay, Action? onComplete, params string[] words) : IWindowArgs
{
    public Action? OnComplete { get; } = onComplete;
    public List<string> Texts { get; } = [.. words];

    /// <summary>Seconds until the panel slides in.</summary>
    public float StartDelay { get; init; }

    /// <summary>Additional seconds for the last text.</summary>
    public float Delay { get; set; }
    public float TextDelay { get; } = textDelay;
}
