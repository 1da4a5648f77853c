namespace Engine;

/// <summary>State of an input field that its text shows.</summary>
sealed class Typing
{
    /// <summary>Index in Content before which the caret stands.</summary>
    internal int Caret;

    /// <summary>Other end of the selection; equal to Caret when nothing is selected.</summary>
    internal int Anchor;

    internal bool ShowsCaret;

    /// <summary>How far the lines are scrolled, to the left and up.</summary>
    internal Vector2 Scrolled;
}
