namespace Qel.Vo;

/// <summary>Letters that go from one colour to another, and the ink round them.</summary>
public sealed record HintStyleData(Colour TopColor, Colour BottomColor, Material Material)
{
    public LetterMover GetGradientData() => letters =>
    {
        foreach (ref var letter in letters) (letter.Top, letter.Bottom) = (TopColor, BottomColor);
    };
}
