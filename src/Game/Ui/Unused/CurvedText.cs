namespace Qel.Vo.Utils;

/// <summary>Bends the text of the same object along a curve.</summary>
public sealed class CurvedText : Component
{
    const float Step = .0001f;

    internal Curve _vertexCurve = [0, 2, 0, 2, 0];

    public float CurveScale { get; set; } = 1;

    protected override void OnCreated() => Object.Find<Text>()!.Letters = Bend;

    void Bend(Span<Letter> letters)
    {
        if (letters.Length < 2) return;
        var (first, last) = (letters[0].Place.X, letters[^1].Place.X);
        foreach (ref var letter in letters)
        {
            var along = (letter.Place.X - first) / (last - first);
            var (height, next) = (_vertexCurve.At(along) * CurveScale, _vertexCurve.At(along + Step) * CurveScale);
            letter.Angle = MathF.Atan2(next - height, (last - first) * Step) * 180 / MathF.PI;
            letter.Place.Y += height;
        }
    }
}
