namespace Qel.Vo.UI;

public sealed class MainPanelWindowArgs(float textDelay, Action? onComplete, params string[] words) : IWindowArgs
{
    public float TextDelay { get; } = textDelay;
    public Action? OnComplete { get; } = onComplete;
    public IReadOnlyList<string> Words { get; } = words;
}
