namespace Qel.Vo.Utils;

/// <summary>Lowers the curve for short texts, which would look broken on a high one.</summary>
public sealed class CorrectCurveText : Component
{
    const int Long = 14;
    const float Highest = 12;

    protected override void OnStarted()
    {
        var length = Object.Find<Text>()!.Length;
        if (length < Long) Object.Find<CurvedText>()!.CurveScale = length * Highest / Long;
    }
}
