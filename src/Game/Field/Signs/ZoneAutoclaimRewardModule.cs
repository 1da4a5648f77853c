namespace Qel.Vo;

/// <summary>Gives zones what they wait for as soon as the player has earned it.</summary>
public sealed partial class ZoneAutoclaimRewardModule : Component
{
    public static void TransformFieldTotemsToReward(MapData map) { }

    /// <summary>Takes what zones need out of the list.</summary>
    public void CalculateRewardsToClaim(List<ActorItemData> rewards) { }

    /// <summary>Whether a zone was given anything.</summary>
    public bool TryApplyClaim() => default;
}
