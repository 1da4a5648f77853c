namespace Qel.Vo;

/// <summary>Something that lessons show over the game, one of each kind for every lesson that runs.</summary>
public abstract class TutorialContextObject : Component
{
    /// <summary>The lesson that it belongs to.</summary>
    public TutorialContext Context { get; internal set; } = null!;

    /// <summary>The rest of the game is dimmed meanwhile.</summary>
    internal virtual bool IsDimming => false;

    /// <summary>The only part of the screen that can be touched; nothing: all of it.</summary>
    internal virtual Box? Opening => null;

    /// <summary>The opening moves with the view.</summary>
    internal virtual bool IsOnField => false;

    /// <summary>The opening is not dimmed.</summary>
    internal virtual bool IsCut => false;
}
