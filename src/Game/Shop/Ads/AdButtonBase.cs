namespace Qel.Vo.UI;

/// <summary>A reward for whoever watches a video.</summary>
public abstract partial class AdButtonBase : Component
{
    protected bool _isActivated;

    /// <summary>A video was watched, and its reward given.</summary>
    public event Action? OnAdFinished;

    public void Activate() => _isActivated = true;

    protected void Finish() => OnAdFinished?.Invoke();
}
