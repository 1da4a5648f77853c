namespace Engine;

/// <summary>One letter or small picture of a text as it was written.</summary>
/// <param name="Rune">Its code point; less than 0: the number of a picture, counted from -1 down.</param>
/// <param name="At">Where it stands in the content, tags included.</param>
/// <param name="Width">At a height of 1.</param>
/// <param name="Style">Which of the text's styles it wears.</param>
readonly record struct TextToken(int Rune, int At, float Width, int Style);
