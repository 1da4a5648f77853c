namespace Qel.Vo;

public sealed class DropActionBuild : DropActionAnimalTask
{
    public TileData TileData { get; private set; } = null!;

    protected override Type Sequence => typeof(SpecificBuildingBehaviours);

    public DropActionBuild Configurate(ActorAnimal actor, TileData tileData)
    {
        TileData = tileData;
        Mark(actor, PlaygroundLayersContainer.ActorsLayer.GetStaticActorAt(tileData.position), "[ui_animal_build]");
        return this;
    }

    protected override void SetTarget() => CurActor.TargetTile = TileData;
}
