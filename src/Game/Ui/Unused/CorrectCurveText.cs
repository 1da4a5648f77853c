namespace Qel.Vo.Utils;

/// <summary>A short word would look broken on a high curve.</summary>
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
