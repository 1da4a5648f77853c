using Step = Qel.Vo.AnalyticLoadFlowEvent.Step;

namespace Qel.Vo;

/// <summary>Creates the land of a level and the things on it, zone by zone, each zone once.</summary>
public sealed class LayersLoader(IPlaygroundLayersContainer core) : IDisposable
{
    const int ThingsAtOnce = 5;

    readonly List<int> _loadedTileGroups = [];
    readonly Dictionary<int, Queue<StaticItemData>> _waitingThings = [];

    public IReadOnlyList<int> LoadedTileGroups => _loadedTileGroups;

    static MapData Map => GameLevelManager.CurrentMapData!;

    /// <summary>Loads all zones that belong to the player when a place is entered.</summary>
    public async Task Initialize()
    {
        foreach (var zone in LayersUtility.GetTileGroupToLoad()) if (IsCanLoad(zone)) await LoadTileFromGroupSafe(zone);
        using (new AnalyticLoadFlowEvent(Step.GameplaySpawnedDynamicObjects, true)) core.ActorsLayer.SpawnDynamicActors(Map.DynamicObjects);
        using (new AnalyticLoadFlowEvent(Step.GameplaySpawnedStaticObjects, true))
            foreach (var zone in _loadedTileGroups) LoadActorsFromGroupSafe(zone);
        using (new AnalyticLoadFlowEvent(Step.GameplaySpawnedBorders, true)) await LoadBorder();
    }

    /// <summary>From now on, loads a zone as soon as it can be seen.</summary>
    public void StartListen()
    {
        this.On<ZoneOpenedEvent>(OnZoneOpened);
        this.On<CloudStateTransitionEvent>(OnGroupCloudTransition);
    }

    public void StopListen() => EventObserversDisposer.ClearEventObservers(this);

    public void OnZoneOpened(ZoneOpenedEvent ev) => LoadGroupSafe(ev.ZoneId).Forget();

    public void OnGroupCloudTransition(CloudStateTransitionEvent ev) => LoadGroupSafe(ev.ZoneId).Forget();

    public async Task LoadGroupSafe(int groupID)
    {
        if (!IsCanLoad(groupID))
        {
            await LoadWaitingThings(groupID, int.MaxValue);
            return;
        }
        await LoadTileFromGroupSafe(groupID);
        LoadActorsFromGroupSafe(groupID);
        await LoadBorder(groupID);
    }

    /// <summary>Loads a zone over several frames, so that none of them takes long. A call of LoadGroupSafe meanwhile loads the rest at once.</summary>
    public async Task LoadGradually(int zone)
    {
        if (!IsCanLoad(zone)) return;
        await LoadTileFromGroupSafe(zone);
        _waitingThings[zone] = new(LayersUtility.GetStaticActorsOfGroup(Map, zone));
        while (_waitingThings.ContainsKey(zone))
        {
            await Wait.Frame;
            await LoadWaitingThings(zone, ThingsAtOnce);
        }
    }

    /// <summary>Marks a zone as loaded. True only the first time.</summary>
    public bool IsCanLoad(int tileGroupID)
    {
        if (_loadedTileGroups.Contains(tileGroupID)) return false;
        _loadedTileGroups.Add(tileGroupID);
        return true;
    }

    public Task LoadTileFromGroupSafe(int tileGroupID) => core.GroundLayer.SpawnTiles(LayersUtility.GetTilesOfGroup(Map, tileGroupID));

    public void LoadActorsFromGroupSafe(int tileGroupID) => core.ActorsLayer.SpawnStaticActors(LayersUtility.GetStaticActorsOfGroup(Map, tileGroupID));

    public Task LoadBorder() => core.GroundLayer.GenerateBorders();

    public Task LoadBorder(int groupId) => core.GroundLayer.GenerateBorders(groupId);

    public void Dispose()
    {
        _loadedTileGroups.Clear();
        _waitingThings.Clear();
        StopListen();
    }

    async Task LoadWaitingThings(int zone, int atMost)
    {
        if (!_waitingThings.TryGetValue(zone, out var things)) return;
        List<StaticItemData> next = [];
        while (next.Count < atMost && things.TryDequeue(out var thing)) next.Add(thing);
        if (things.Count == 0) _waitingThings.Remove(zone);
        core.ActorsLayer.SpawnStaticActors(next);
        if (things.Count == 0) await LoadBorder(zone);
    }
}
