namespace Qel.Vo;

/// <summary>Changes how many things a merge gives.</summary>
public abstract class MergeCountResultModifier
{
    public abstract (int Evolved, int Kept) ModifyResutCount((int Evolved, int Kept) count);

    public float GetProbability() => Chance.Between();
}
