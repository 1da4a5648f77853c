namespace Engine;

/// <summary>A letter in the layout. Place is the left end of its baseline, in units of the text.</summary>
/// <param name="Token">Index in the tokens of the text.</param>
/// <param name="Width">In units of the text.</param>
readonly record struct Spot(Vector2 Place, float Width, int Rune, int Style, int Token, int Line)
{
    /// <summary>The middle of the letter's foot.</summary>
    internal Vector2 Foot => new(Place.X + Width / 2, Place.Y);
}
