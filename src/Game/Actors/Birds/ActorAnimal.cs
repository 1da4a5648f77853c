namespace Qel.Vo;

public partial class ActorAnimal : ActorDynamic
{
    public AnimalAI AI { get; } = new();
    public AnimalItemData? DataAnimal => Data as AnimalItemData;
    public bool IsEnoughEnergy => DataAnimal is { CurrentEnergy: > 0 };

    /// <summary>What it does now.</summary>
    public IDynamicActorBehaviour? CurrentBehaviour { get; set; }

    /// <summary>Where it works or is going to.</summary>
    public TileData? TargetTile { get; set; }
    public ActorBugEnemy? CurAttackDynamicEnemy { get; set; }
}
