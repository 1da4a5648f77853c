namespace Engine;

/// <summary>A line of a text: its tokens from First up to End, and its width at height 1 without trailing spaces.</summary>
/// <param name="Ending">Added at the end: a hyphen when a word is broken, an ellipsis when text is cut off, or 0 for nothing.</param>
readonly record struct Line(int First, int End, float Width, char Ending = '\0');
