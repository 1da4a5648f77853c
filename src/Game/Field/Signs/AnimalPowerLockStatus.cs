namespace Qel.Vo;

/// <summary>Shows the player's bird points, and the number that a closed zone needs.</summary>
public sealed class AnimalPowerLockStatus : AmountStatusEntity
{
    public required Text _birdsPoints { internal get; init; }

    public override void UpdateLabel() => _birdsPoints.Content = Amounts;
}
