namespace Qel.Vo;

/// <summary>Doubles the results of a fluff merge half of the time.</summary>
public sealed class FluffMergeCountResultModifier : MergeCountResultModifier
{
    public override (int Evolved, int Kept) ModifyResutCount((int Evolved, int Kept) count)
    {
        var probability = GetProbability();
        if (probability >= .5f) return count;
        Log.Info($"[IMergeCountResultModifier] Fuff probabilty bonus x2 probability {probability}");
        return (count.Evolved * 2, count.Kept);
    }
}
