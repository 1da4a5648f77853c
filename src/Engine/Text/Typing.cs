namespace Engine;

/// <summary>What a text shows besides its letters while somebody types it.</summary>
sealed class Typing
{
    /// <summary>Where the next letter comes, in the content.</summary>
    internal int Caret;

    /// <summary>The other end of what is chosen; the caret itself when nothing is.</summary>
    internal int Anchor;

    internal bool ShowsCaret;

    /// <summary>How far the lines were moved to the left and up, so that the caret is seen.</summary>
    internal Vector2 Scrolled;
}
