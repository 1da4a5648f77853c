namespace Qel.Vo.UI;

/// <summary>Each text is shown for so long; good for one showing.</summary>
public sealed class MainPanelWindowArgs(float textDelay, Action? onComplete, params string[] words) : IWindowArgs
{
    public Action? OnComplete { get; } = onComplete;
    public List<string> Texts { get; } = [.. words];

    /// <summary>How much longer the last one stays.</summary>
    public float Delay { get; set; }
    public float TextDelay { get; } = textDelay;
}
