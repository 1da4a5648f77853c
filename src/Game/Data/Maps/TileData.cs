namespace Qel.Vo.Data;

[Serializable]
public sealed class TileData(GlobalEnums.TileType tileType, GlobalEnums.TileSubType subType, GlobalEnums.TileBorderType borderType, Cell cell)
    : TileDataBase(tileType, subType, borderType, cell)
{
    int energyLock = tileType == GlobalEnums.TileType.locked ? 1 : 0;
    int _curEnergy;
    int _delayedHealsCount;

    public int EnergyLock { get => energyLock; set => energyLock = value; }
    public int CurEnergy { get => _curEnergy; set => _curEnergy = value; }
    public bool IsDead => TileType is GlobalEnums.TileType.death or GlobalEnums.TileType.hole or GlobalEnums.TileType.invisible;
    public bool IsDeadNotHole => TileType == GlobalEnums.TileType.death;
    public bool IsAvailableToAction => default;
    public bool IsHealed => default;

    public void UpdateCurEnergy(int value) => _curEnergy = value;

    public bool IsAlive() => default;

    public bool IsCanBeHealed() => default;

    public bool IsCanBeHealedDeadLand() => TileType == GlobalEnums.TileType.death;

    public bool CanDropActorInTile() => default;

    public bool HealTile(int count) => default;

    public void HealGroundWater(int count, bool isFullHeal, bool byWater) { }

    public void HealAbsolute() { }

    public void LockTile(int count) { }

    public void SetCloudedSilent(bool isClouded) => _isUnderCloud = isClouded;
}
