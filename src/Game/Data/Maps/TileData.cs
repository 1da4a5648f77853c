/*
 * Adds to a tile the energy that decides whether its land is alive, which it is once _curEnergy
 * reaches energyLock. Healing adds energy through Fill and then raises events, while LockTile
 * takes energy away or raises the threshold. Clouds and lockers can make a living tile unavailable
 * without changing its energy. Around a save, BeforeSaving notes the water still in flight and
 * AfterLoading adds it.
 */
namespace Qel.Vo.Data;

[Serializable]
public sealed class TileData(GlobalEnums.TileType tileType, GlobalEnums.TileSubType subType, GlobalEnums.TileBorderType borderType, Cell cell)
    : TileDataBase(tileType, subType, borderType, cell), ISavedPart
{
    /// <summary>
    /// A locked tile needs 1 energy and so starts unhealed. Other land needs 0 and is alive from
    /// the start.
    /// </summary>
    int energyLock = tileType == GlobalEnums.TileType.locked ? 1 : 0;
    int _curEnergy;
    /// <summary>
    /// Carries flying water through a save, because the locker that counts it is not serialized.
    /// </summary>
    int _delayedHealsCount;

    public int EnergyLock { get => energyLock; set => energyLock = value; }
    public int CurEnergy { get => _curEnergy; set => _curEnergy = value; }
    public bool IsDead => TileType is GlobalEnums.TileType.death or GlobalEnums.TileType.hole or GlobalEnums.TileType.invisible;
    public bool IsDeadNotHole => TileType == GlobalEnums.TileType.death;
    /// <summary>
    /// The checks build on each other: alive, then free of clouds and falling water, then free of
    /// gameplay locks.
    /// </summary>
    public bool IsAvailableToAction => IsHealed && !Locker.HaveLock<TileGameplayLock>();
    public bool IsHealed => IsAlive() && !IsUnderClouds && !Locker.HaveLock<WaterDropLocker>();
    int FlyingWater => Locker.GetLock<WaterHealLocker>()?.AnimationsLocked ?? 0;
    bool IsLand => TileType is GlobalEnums.TileType.Unknown or GlobalEnums.TileType.alive or GlobalEnums.TileType.locked;

    public void UpdateCurEnergy(int value) => _curEnergy = value;

    public bool IsAlive() => IsLand && _curEnergy >= energyLock;

    public bool IsCanBeHealed() => IsLand && _curEnergy < energyLock;

    /// <summary>True when the water that is flying to the tile is enough for it.</summary>
    public bool IsHealedSoon() => IsCanBeHealed() && _curEnergy + FlyingWater >= energyLock;

    /// <summary>
    /// IsCanBeHealed is false for this type, because dead tiles are not land, so callers must ask
    /// separately.
    /// </summary>
    public bool IsCanBeHealedDeadLand() => TileType == GlobalEnums.TileType.death;

    public bool CanDropActorInTile() =>
        IsAlive() && !Locker.HaveLock<WaterDropLocker>() && !Locker.HaveLock<TileGameplayLock>() && !Locker.HaveLock<DropTileLock>() && !Locker.HaveLock<MoveLock>();

    /// <summary>Returns whether the tile is alive afterwards.</summary>
    public bool HealTile(int count)
    {
        if (!Fill(count)) return false;
        EventLocator.Invoke(new TileReadyToActionEvent(this));
        return true;
    }

    public void HealGroundWater(int count, bool isFullHeal, bool byWater)
    {
        if (IsAlive()) return;
        // Read before healing, because Fill may change the type to alive.
        var before = TileType;
        var isAlive = HealTile(count);
        // Raised after partial healing too, with IsFullHeal false. On full healing,
        // TileReadyToActionEvent comes first.
        EventLocator.Invoke(new OnHealEvent { TileData = this, PreviousTileType = before, HealCount = count, IsFullHeal = isAlive, IsHealedByWater = byWater });
    }

    /// <summary>
    /// Fill also turns tiles that are not land alive, even with a count and threshold of 0, so
    /// callers must leave out those that should stay as they are, as ShuffleCamp does with
    /// invisible ones.
    /// </summary>
    public void HealAbsolute() => HealGroundWater(energyLock, false, false);

    public void LockTile(int count)
    {
        _curEnergy -= count;
        // Energy below zero moves into the threshold: with energy 1 of 1, a count of 3 gives -2,
        // so the threshold becomes 3 and the energy 0. The tuple reads the old energy before
        // resetting it.
        if (_curEnergy < 0) (energyLock, _curEnergy) = (energyLock - _curEnergy, 0);
        // A tile that is already locked only becomes harder to heal, without a second event.
        if (TileType != GlobalEnums.TileType.alive) return;
        TileType = GlobalEnums.TileType.locked;
        EventLocator.Invoke(new OnTileLocked { Tile = this });
    }

    /// <summary>
    /// Raises the event both when clouds come and when they go; SetCloudedSilent skips it.
    /// </summary>
    public override void SetClouded(bool isClouded)
    {
        base.SetClouded(isClouded);
        EventLocator.Invoke(new TileReadyToActionEvent(this));
    }

    void ISavedPart.BeforeSaving() => _delayedHealsCount = FlyingWater;

    // Adds water that was still flying when the game was saved. Raises no events, because the level reads its tiles later.
    void ISavedPart.AfterLoading()
    {
        if (_delayedHealsCount > 0) Fill(_delayedHealsCount);
    }

    /// <summary>
    /// Surplus is dropped: with energy 2 of 3, a count of 4 leaves 3. Raises no events itself;
    /// callers do that.
    /// </summary>
    bool Fill(int count)
    {
        _curEnergy += count;
        if (_curEnergy < energyLock) return false;
        (_curEnergy, TileType) = (energyLock, GlobalEnums.TileType.alive);
        return true;
    }

    public void SetCloudedSilent(bool isClouded) => _isUnderCloud = isClouded;
}
