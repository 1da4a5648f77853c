namespace Qel.Vo;

/// <summary>Limits the number of birds on the field. Birds over the limit go into houses.</summary>
public sealed class AnimalFieldLimitManager : IDisposable
{
    // Birds that have rested come out together when a place opens, and take so long to scatter. During a lesson they stand still.
    const int ScatterSeconds = 10;

    readonly IPlaygroundLayersContainer _container;
    readonly HashSet<ulong> _waiting = [];
    int _secondsToScatter = int.MaxValue;

    public AnimalFieldLimitManager(IPlaygroundLayersContainer container)
    {
        _container = container;
        this.On<ActorSpawnEvent>(MoveExtraAnimalToHouses);
        this.On<LevelBecamePlayableEvent>(_ => _secondsToScatter = ScatterSeconds);
        this.On<TimeTickEvent>(e => _secondsToScatter -= e.SecondsPast);
        CheatsWindow.AddButton("Rebalance Animals", () => MoveExtraAnimalToHouses());
    }

    public static int MaxAnimalsCount => Setting("animal_on_level_max_count");

    /// <summary>Grows with taps on full houses, and is reset when the place is left.</summary>
    public int CurrentLimit { get; internal set; } = Setting("animal_on_level_max_count_on_start");

    IEnumerable<ActorAnimal> AnimalsOut => _container.ActorsLayer.DynamicActors.OfType<ActorAnimal>().Where(animal => !IsInside(animal));

    /// <summary>Whether the houses can be seen again after the place has opened.</summary>
    internal bool IsFlockScattered => _secondsToScatter <= 0;

    /// <summary>Allows one more bird on the field.</summary>
    public bool TryIncreaseLimit()
    {
        if (CurrentLimit >= MaxAnimalsCount) return false;
        CurrentLimit++;
        return true;
    }

    /// <summary>Birds that are going into a house don't count.</summary>
    public int AnimalsOnFieldCount()
    {
        UpdateWaiting();
        var count = 0;
        foreach (var actor in _container.ActorsLayer.DynamicActors)
            if (actor is ActorAnimal animal && !IsInside(animal) && animal.AI.Switcher.CurrentSequence is not SpecificEnergyRefillBehaviours) count++;
        return count;
    }

    public bool IsNeedToLimitBird() => AnimalsOnFieldCount() > CurrentLimit;

    public bool IsHaveSlotOnField() => AnimalsOnFieldCount() < CurrentLimit;

    /// <summary>The ids of rested birds that wait for room on the field.</summary>
    public List<ulong> GetAnimalsWaitIds()
    {
        UpdateWaiting();
        return [.. _waiting];
    }

    public bool IsAnimalInHouse(ActorAnimal actorAnimal)
    {
        UpdateWaiting();
        return IsInside(actorAnimal);
    }

    /// <summary>Sends a bird into a house. False when there is no house.</summary>
    public bool MoveAnimalToHouse(ActorAnimal actorAnimal)
    {
        if (GetNextTargetTile() is not { } tile) return false;
        actorAnimal.TargetTile = tile;
        if (actorAnimal.Object.IsAwake) actorAnimal.AI.Switcher.SwitchToSequence(typeof(SpecificEnergyRefillBehaviours), true);
        return true;
    }

    /// <summary>The tile of the house where a bird would be rested soonest.</summary>
    public TileData? GetNextTargetTile() => ActorBirdhouse.Soonest(_container.ActorsLayer)?.CurrentTileData;

    /// <summary>Sends idle birds over the limit into houses, those with the fewest points first.</summary>
    public void MoveExtraAnimalToHouses(ActorSpawnEvent? actorSpawnEvent = null)
    {
        if (actorSpawnEvent is { Actor: not (ActorBirdhouse or ActorAnimal) }) return;
        UpdateWaiting();
        var extra = AnimalsOut.Where(animal => animal.AI.IsIdle()).OrderByDescending(animal => animal.DataAnimal!.AnimalPoint).Skip(CurrentLimit).ToList();
        foreach (var animal in extra) MoveAnimalToHouse(animal);
    }

    public void Dispose() => EventObserversDisposer.ClearEventObservers(this);

    static int Setting(string name) => GeneralConfigStorage.Instance.GetGeneralParam(name)?.IntValue ?? 0;

    bool IsInside(ActorAnimal animal) => animal.DataAnimal is not { IsInHouse: false, Id: var id } || _waiting.Contains(id);

    void UpdateWaiting()
    {
        _waiting.Clear();
        foreach (var actor in _container.ActorsLayer.StaticActors)
            if (actor is ActorBirdhouse house) foreach (var id in house.HouseData.AnimalRecreationsIds) _waiting.Add(id);
    }
}
