namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Decides what a bird does.</summary>
public sealed partial class AnimalAI : Component
{
    /// <summary>At the beak: what it carries hangs there.</summary>
    internal SceneObject _itemSpawnTransform = null!;

    [Inject] public IPlaygroundLayersContainer PlaygroundLayers { get; internal set; } = null!;
    [Inject] public ICellConverter CellConverter { get; internal set; } = null!;

    public ActorAnimal Actor { get; private set; } = null!;
    public BehaviourSwitcher Switcher { get; private set; } = new();
    public BaseInputHandler InputHandler { get; private set; } = new();
    public AnimalEnergyHandler EnergyHandler { get; private set; } = null!;
    public AnimalPriorityAi PriorityAi { get; private set; } = null!;
    public SceneObject ItemSpawnTransform => _itemSpawnTransform;

    /// <summary>Each time its bird is set up.</summary>
    public void Configurate()
    {
        Actor = Object.Get<ActorAnimal>();
        EnergyHandler = new(Actor.DataAnimal!);
        PriorityAi = new(PlaygroundLayers, this);
        BaseAnimalController.Instance?.AddNewAnimal(this);
    }

    /// <summary>Puts down what it carries.</summary>
    public void DropDraggedItems() { }

    protected override void OnDestroyed()
    {
        if (Actor != null) BaseAnimalController.Instance?.RemoveAnimal(this);
    }
}
