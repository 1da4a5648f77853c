namespace Engine;

/// <summary>A letter or small picture of a text.</summary>
/// <param name="Rune">Code point; a negative value is the index of a picture, counted down from -1.</param>
/// <param name="At">Index in Content, which includes tags.</param>
/// <param name="Width">At height 1.</param>
/// <param name="Style">Index of its style.</param>
readonly record struct TextToken(int Rune, int At, float Width, int Style);
