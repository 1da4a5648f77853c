namespace Qel.Vo;

/// <summary>Divides water into groups of drops that fly to dry land.</summary>
public sealed class WaterHealAnimator : Component, IFrame
{
    const int WaterGroupsCount = 3, MaxDropsInGroupCount = 5, MaxGroupsCountPerLaunch = 2;

    internal Func<WaterGroup> _waterGroupTemplate = () => new();
    readonly Queue<WaterGroup> _waterGroups = [];
    readonly List<WaterGroup> _busyWaterGroups = [];
    readonly List<WaterHealLocker> _savedFlights = [];
    ICellConverter _cellConverter = null!;

    [Inject] internal IPlaygroundLayersContainer _core = null!;
    [Inject] internal CameraBehaviour? _camera;

    public void Configurate(ICellConverter cellConverter) => _cellConverter = cellConverter;

    public void PlayHealAnimation(int healCount, Cell startPosition)
    {
        if (healCount < 1) return;
        Run(PlaySoundWithDelay(0));
        var (full, rest) = Math.DivRem(healCount, MaxDropsInGroupCount);
        for (var i = 0; i < Math.Min(full, MaxGroupsCountPerLaunch); i++) Launch(MaxDropsInGroupCount, GetDropPower(full, i), startPosition);
        if (rest > 0) Launch(rest, 1, startPosition);
    }

    public void OnGroupFinished(WaterGroup group)
    {
        _busyWaterGroups.Remove(group);
        _waterGroups.Enqueue(group);
    }

    /// <summary>Divides the water between the groups so that the sum stays exact.</summary>
    public int GetDropPower(int needGroupCount, int groupIndex)
    {
        var (each, left) = Math.DivRem(needGroupCount, MaxGroupsCountPerLaunch);
        return groupIndex < left ? each + 1 : each;
    }

    public IEnumerator<Wait> PlaySoundWithDelay(float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        AudioManager.Instance?.AudioSoundModule.PlayCampEffect(GlobalEnums.OneShotSoundType.WaterActivator, single: false);
    }

    /// <summary>Whether any water flies.</summary>
    internal bool IsBusy => _busyWaterGroups.Count > 0;

    /// <summary>Where the water poured last flies now. Null when it flies to no land.</summary>
    internal Vector3? LastPlace => _busyWaterGroups is [.., { TargetTile: { } tile }] ? _cellConverter.CellToWorld(tile.position) : null;

    /// <summary>
    /// The nearest open tile that lacks water; when the player sees the water, one that he sees too, if possible.
    /// Water on its way from other groups counts as arrived, so that the groups choose different tiles. When all tiles are provided for, one of those.
    /// </summary>
    internal TileData? FindThirstyTile(Cell from, WaterGroup asking)
    {
        var isSeen = IsInView(from);
        var (best, least) = (default(TileData), (IsProvided: true, IsHidden: true, Distance: int.MaxValue));
        foreach (var tile in GameLevelManager.CurrentMapData!.Tiles)
        {
            if (!IsThirsty(tile)) continue;
            var way = tile.position - from;
            var rank = (tile.EnergyLock - tile.CurEnergy <= GetPowerOnWay(tile, asking), isSeen && !IsInView(tile.position), way.X * way.X + way.Y * way.Y);
            if (rank.CompareTo(least) < 0) (best, least) = (tile, rank);
        }
        return best;
    }

    /// <summary>Removes the locks of a save, so that tiles take water again.</summary>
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
        this.On<LevelBecamePlayableEvent>(_ =>
        {
            while (_waterGroups.Count + _busyWaterGroups.Count < WaterGroupsCount) AddWaterGroup();
        });
        this.On<SavePrepareEvent>(_ => SaveFlights());
    }

    static bool IsThirsty(TileData tile) => tile.IsCanBeHealed() && !tile.IsUnderClouds && !tile.Locker.HaveLock<TileGameplayLock>();

    bool IsInView(Cell cell) => _camera?.IsInView(_cellConverter.CellToWorld(cell)) == true;

    int GetPowerOnWay(TileData tile, WaterGroup asking)
    {
        var power = 0;
        foreach (var group in _busyWaterGroups) if (group != asking && group.TargetTile == tile) power += group.Power;
        return power;
    }

    void AddWaterGroup()
    {
        var group = _waterGroupTemplate();
        Object.Add(group);
        group.Init(this, MaxDropsInGroupCount);
        _waterGroups.Enqueue(group);
    }

    void Launch(int drops, int power, Cell from)
    {
        if (_waterGroups.Count == 0) AddWaterGroup();
        var group = _waterGroups.Dequeue();
        _busyWaterGroups.Add(group);
        group.Launch(new() { DropsCount = drops, DropPower = power, StartPosition = _cellConverter.CellToWorld(from) });
    }

    // Adds flying water to its tiles for a save, so that it is not lost when the player quits now.
    void SaveFlights()
    {
        ForgetSavedFlights();
        if (GameLevelManager.CurrentMapData == null) return;
        var power = 0;
        foreach (var group in _busyWaterGroups) power += group.TargetTile is { } target ? SaveAt(target, group.Power) : group.Power;
        if (power == 0) return;
        foreach (var tile in _core.GroundLayer.GetNearestLockedTiles(_busyWaterGroups[^1].TargetTile?.position ?? default))
            if (IsThirsty(tile) && (power = SaveAt(tile, power)) == 0) return;
    }

    // Returns the water that this tile cannot take.
    int SaveAt(TileData tile, int power)
    {
        if (!tile.IsCanBeHealed()) return power;
        var flight = tile.Locker.GetLock<WaterHealLocker>();
        if (flight == null) _savedFlights.Add(flight = tile.Locker.AddLock(new WaterHealLocker(tile.EnergyLock - tile.CurEnergy)));
        var count = Math.Min(flight.AvailableHealsToLock, power);
        flight.AddLock(count);
        return power - count;
    }
}
