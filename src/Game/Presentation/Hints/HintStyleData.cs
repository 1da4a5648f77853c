namespace Qel.Vo;

/// <summary>The style of a hint: a colour gradient for the letters, and a material for their outline.</summary>
public sealed record HintStyleData(Colour TopColor, Colour BottomColor, Material Material)
{
    public LetterMover GetGradientData() => letters =>
    {
        foreach (ref var letter in letters) (letter.Top, letter.Bottom) = (TopColor, BottomColor);
    };
}
