namespace Qel.Vo;

public sealed class DropActionHarvest : DropActionAnimalTask
{
    public TileData TileData { get; private set; } = null!;
    public ActorStatic StaticActor { get; private set; } = null!;

    protected override Type Sequence => typeof(CollectingFromSpecificTileBehaviours);

    public DropActionHarvest Configurate(ActorAnimal actor, ActorStatic staticActor, TileData tileData)
    {
        (StaticActor, TileData) = (staticActor, tileData);
        Mark(actor, staticActor, "[ui_animal_harvest]");
        return this;
    }

    protected override void SetTarget() => CurActor.TargetTile = TileData;
}
