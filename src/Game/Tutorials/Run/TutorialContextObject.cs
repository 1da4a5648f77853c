namespace Qel.Vo;

/// <summary>A part that tutorials show over the game. Each running tutorial has its own one of each type.</summary>
public abstract class TutorialContextObject : Component
{
    public TutorialContext Context { get; internal set; } = null!;

    /// <summary>Whether the game is dimmed while this part is shown.</summary>
    internal virtual bool IsDimming => false;

    /// <summary>The only area of the screen that can be touched. Null when it is not restricted.</summary>
    internal virtual Box? Opening => null;

    /// <summary>Whether the opening moves with the camera.</summary>
    internal virtual bool IsOnField => false;

    /// <summary>Whether the opening stays bright.</summary>
    internal virtual bool IsCut => false;

    /// <summary>The window in front. Null while another one takes its place, but not while one waits for the tutorial. Also null while the player is to look at another tutorial.</summary>
    protected Window? Front => UIManager.Instance.Stack is var windows && windows.IsBusy() || Context.Controller.TutorialManager.IsAnotherWatched(Context.Controller) ? null : windows.GetTopWindow();
}
