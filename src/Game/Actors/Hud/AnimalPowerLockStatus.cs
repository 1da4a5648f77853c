namespace Qel.Vo;

/// <summary>Shows the player's bird points, and the number that a closed zone needs.</summary>
public sealed class AnimalPowerLockStatus : AmountStatusEntity
{
    const string Missing = "<color=#ff350d>{0}</color>/{1}", Enough = "{0}/{1}";

    public required Text _birdsPoints { internal get; init; }

    public override void UpdateLabel() => _birdsPoints.Content = string.Format(
        CultureInfo.InvariantCulture, CurrentAmount < RequiredAmount ? Missing : Enough, Math.Min(CurrentAmount, RequiredAmount), RequiredAmount);
}
