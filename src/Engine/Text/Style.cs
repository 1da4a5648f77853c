namespace Engine;

/// <summary>Values that tags set for a letter. Null leaves those of the text.</summary>
readonly record struct Style(Colour? Colour, Material? Material, string? Link, bool Underlined);
