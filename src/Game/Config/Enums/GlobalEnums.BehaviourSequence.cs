namespace Qel.Vo;

public static partial class GlobalEnums
{
    public enum BehaviourSequence
    {
        AutoCollecting,
        AutoIdling,
        UserIdleWaiting,
        UserIdleWalking,
        SpecTileCollecting,
        Global,
        AutoEnergyRefill,
        AutoBuilding,
        SpecificBuilding,
        SpecificEnergyRefill,
        AutoAttack,
        SpecificAttack,
    }
}
