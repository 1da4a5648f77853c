namespace Qel.Vo;

/// <summary>The bird points that the player has, and those that a closed zone wants.</summary>
public sealed class AnimalPowerLockStatus : AmountStatusEntity
{
    const string Missing = "<color=#ff350d>{0}</color>/{1}", Enough = "{0}/{1}";

    public required Text _birdsPoints { internal get; init; }

    public override void UpdateLabel() => _birdsPoints.Content = string.Format(
        CultureInfo.InvariantCulture, CurrentAmount < RequiredAmount ? Missing : Enough, Math.Min(CurrentAmount, RequiredAmount), RequiredAmount);
}
