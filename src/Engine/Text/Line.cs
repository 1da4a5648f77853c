namespace Engine;

/// <summary>A line of a text: its signs, and how long it is at a height of 1 without the blanks at its end.</summary>
/// <param name="Ending">What is put at its end: a hyphen in a parted word, dots where the rest has no room; 0 for nothing.</param>
readonly record struct Line(int First, int End, float Width, char Ending = '\0');
