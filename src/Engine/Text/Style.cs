namespace Engine;

/// <summary>What the tags round a letter say; nothing leaves it as the text is.</summary>
readonly record struct Style(Colour? Colour, Material? Material, string? Link, bool Underlined);
