namespace Qel.Vo;

public static partial class GlobalEnums
{
    public enum BehaviourType
    {
        CollectingMove = 0,
        CollectingAnimation = 1,
        ItemDrop = 2,
        DropForDragInterrupt = 3,
        DragMove = 4,
        IdleMove = 5,
        IdleWaiting = 6,
        Wave = 7,
        RefillMove = 8,
        EnergyRefill = 9,
        BuildingMove = 10,
        BuildingConstruction = 11,
        AttackMove = 12,
        AttackEnemy = 13,
        Setting = 14,
    }
}
