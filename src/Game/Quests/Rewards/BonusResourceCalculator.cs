namespace Qel.Vo;

/// <summary>What the place's own things add to the purse.</summary>
public sealed class BonusResourceCalculator
{
    public void UpdateBonus() { }
}
