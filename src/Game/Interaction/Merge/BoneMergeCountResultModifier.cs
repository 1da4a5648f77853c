/*
 * Picks a single bonus by one roll against running sums of the table and adds it to Evolved; Kept
 * passes through unchanged.
 */
namespace Qel.Vo;

/// <summary>Gives two to five extra things when bones or straw merge.</summary>
public sealed class BoneMergeCountResultModifier : MergeCountResultModifier
{
    static readonly (float Probability, int Bonus)[] _additionalCount = [(.6f, 2), (.2f, 3), (.099f, 4), (.101f, 5)];

    public override (int Evolved, int Kept) ModifyResutCount((int Evolved, int Kept) count)
    {
        var (roll, sum) = (GetProbability(), 0f);
        foreach (var (probability, bonus) in _additionalCount)
        {
            sum += probability;
            // A roll of .7 exceeds .6 but not .8, so the second row gives 3.
            if (roll > sum) continue;
            Log.Info($"[IMergeCountResultModifier] Bone probabilty bonus {bonus} probability {probability}");
            return (count.Evolved + bonus, count.Kept);
        }
        return count;
    }
}
