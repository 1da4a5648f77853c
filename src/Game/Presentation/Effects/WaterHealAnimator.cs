namespace Qel.Vo;

/// <summary>Turns water into groups of drops that fly to dry land.</summary>
public sealed class WaterHealAnimator : Component, IFrame
{
    internal Func<WaterGroup> _waterGroupTemplate = () => new();
    internal GlobalEnums.OneShotSoundType _waterTapEffect = GlobalEnums.OneShotSoundType.WaterActivator;
    internal int _waterGroupsCount = 3, _maxDropsInGroupCount = 5, _maxGroupsCountPerLaunch = 2;
    readonly Queue<WaterGroup> _waterGroups = [];
    readonly List<WaterGroup> _busyWaterGroups = [];
    readonly List<WaterHealLocker> _savedFlights = [];
    ICellConverter _cellConverter = null!;

    [Inject] internal IPlaygroundLayersContainer _core = null!;

    public void Configurate(ICellConverter cellConverter) => _cellConverter = cellConverter;

    public void PlayHealAnimation(int healCount, Cell startPosition)
    {
        if (healCount < 1) return;
        Run(PlaySoundWithDelay(0));
        var (full, rest) = Math.DivRem(healCount, _maxDropsInGroupCount);
        for (var i = 0; i < Math.Min(full, _maxGroupsCountPerLaunch); i++) Launch(_maxDropsInGroupCount, GetDropPower(full, i), startPosition);
        if (rest > 0) Launch(rest, 1, startPosition);
    }

    public void OnGroupFinished(WaterGroup group)
    {
        _busyWaterGroups.Remove(group);
        _waterGroups.Enqueue(group);
    }

    /// <summary>All groups together carry exactly the water that they were made for.</summary>
    public int GetDropPower(int needGroupCount, int groupIndex)
    {
        var (each, left) = Math.DivRem(needGroupCount, _maxGroupsCountPerLaunch);
        return groupIndex < left ? each + 1 : each;
    }

    public IEnumerator<Wait> PlaySoundWithDelay(float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        AudioManager.Instance?.AudioSoundModule.PlayEffect(_waterTapEffect, false);
    }

    /// <summary>Open land that water can reach, the nearest first.</summary>
    internal static IEnumerable<TileData> GetThirstyTiles(GroundLayer ground, Cell from) =>
        ground.GetNearestLockedTiles(from).Where(tile => !tile.IsUnderClouds && !tile.Locker.HaveLock<TileGameplayLock>());

    /// <summary>What others are bringing to a tile.</summary>
    internal int GetPowerOnWay(TileData tile, WaterGroup asking)
    {
        var power = 0;
        foreach (var group in _busyWaterGroups) if (group != asking && group.TargetTile == tile) power += group.Power;
        return power;
    }

    /// <summary>Tiles take water again after a save.</summary>
    internal void ForgetSavedFlights()
    {
        foreach (var flight in _savedFlights) flight.Locker?.RemoveLock(flight);
        _savedFlights.Clear();
    }

    void IFrame.OnFrame()
    {
        if (_savedFlights.Count > 0) ForgetSavedFlights();
    }

    protected override void OnStarted()
    {
        EventObserversDisposer.BindGameEventObserver<LevelBecamePlayableEvent>(this, _ =>
        {
            while (_waterGroups.Count + _busyWaterGroups.Count < _waterGroupsCount) AddWaterGroup();
        });
        EventObserversDisposer.BindGameEventObserver<SavePrepareEvent>(this, _ => SaveFlights());
    }

    protected override void OnDestroyed() => EventObserversDisposer.ClearEventObservers(this);

    void AddWaterGroup()
    {
        var group = _waterGroupTemplate();
        Object.Add(group);
        group.Init(this, _maxDropsInGroupCount);
        _waterGroups.Enqueue(group);
    }

    void Launch(int drops, int power, Cell from)
    {
        if (_waterGroups.Count == 0) AddWaterGroup();
        var group = _waterGroups.Dequeue();
        _busyWaterGroups.Add(group);
        group.Launch(new() { DropsCount = drops, DropPower = power, StartPosition = _cellConverter.CellToWorld(from) });
    }

    // Who ends the game now finds the water where it would have gone.
    void SaveFlights()
    {
        ForgetSavedFlights();
        if (GameLevelManager.CurrentMapData == null) return;
        foreach (var group in _busyWaterGroups)
        {
            var power = group.Power;
            foreach (var tile in GetThirstyTiles(_core.GroundLayer, group.TargetTile?.position ?? default))
            {
                if (power == 0) break;
                var flight = tile.Locker.GetLock<WaterHealLocker>() ?? tile.Locker.AddLock(new WaterHealLocker(tile.EnergyLock - tile.CurEnergy));
                var count = Math.Min(flight.AvailableHealsToLock, power);
                if (count == 0) continue;
                flight.AddLock(count);
                _savedFlights.Add(flight);
                power -= count;
            }
        }
    }
}
