namespace Qel.Vo;

/// <summary>Sends a bird to attack an enemy that stands on a tile.</summary>
public sealed class DropActionStaticAttack : DropActionAnimalTask
{
    public TileData TileDataStaticEnemy { get; private set; } = null!;

    protected override Type Sequence => typeof(SpecificEnemyAttackBehaviours);

    public DropActionStaticAttack Configurate(ActorAnimal actor, TileData tileData)
    {
        TileDataStaticEnemy = tileData;
        Mark(actor, PlaygroundLayersContainer.ActorsLayer.GetStaticActorAt(tileData.position), "[ui_animal_attack]");
        return this;
    }

    protected override void SetTarget() => CurActor.TargetTile = TileDataStaticEnemy;
}
