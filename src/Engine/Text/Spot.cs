namespace Engine;

/// <summary>Where a letter stands: the left end of its baseline, in the text's own units, and what is written there.</summary>
/// <param name="Token">Its number in the writing, blanks and all.</param>
/// <param name="Width">In the same units.</param>
readonly record struct Spot(Vector2 Place, float Width, int Rune, int Style, int Token, int Line)
{
    /// <summary>The middle of the letter's foot.</summary>
    internal Vector2 Foot => new(Place.X + Width / 2, Place.Y);
}
