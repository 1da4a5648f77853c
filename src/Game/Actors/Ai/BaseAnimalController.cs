namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Knows all birds that are out on the field.</summary>
public abstract partial class BaseAnimalController : Component
{
    [Inject] protected IPlaygroundLayersContainer _core = null!;
    [Inject] protected AnimalFieldMap _animalFieldMap = null!;

    protected BaseAnimalController() => Instance = this;

    /// <summary>That of the newest place.</summary>
    public static BaseAnimalController? Instance { get; private set; }

    /// <summary>As they came.</summary>
    public List<AnimalAI> AnimalAiList { get; } = [];

    public void AddNewAnimal(AnimalAI animalAi) => AnimalAiList.Add(animalAi);

    public void RemoveAnimal(AnimalAI animalAi)
    {
        _animalFieldMap.Remove(animalAi.Actor);
        AnimalAiList.Remove(animalAi);
    }

    public bool IsAnyAnimalActive() => AnimalAiList.Count > 0;

    /// <summary>Whether as many birds as there is room for work on it. Those that are still on their way don't count.</summary>
    public bool IsActingAnimalsLimitReached(Actor? target, ActorAnimal? exceptActor)
    {
        if (target is not ActorStatic thing || !thing.IsAlive()) return true;
        if (thing.Data is IActorReadyToCollect { IsReadyToCollect: false }) return true;
        var room = (thing.GetConfig() as StaticActorConfig)?.AnimalsAmount ?? 0;
        if (room <= 0) return true;
        var cells = thing.ActorForm.GetFormPosWithCache(thing.TilePosition);
        foreach (var ai in AnimalAiList)
            if (ai.Actor is { TargetTile: { } tile, CurrentBehaviour: not BaseMove } animal && animal != exceptActor && cells.Contains(tile.position)) room--;
        return room <= 0;
    }
}
