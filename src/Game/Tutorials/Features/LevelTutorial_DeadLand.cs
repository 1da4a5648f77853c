namespace Qel.Vo;

/// <summary>Explains that things on dead land can be merged there.</summary>
public sealed class LevelTutorial_DeadLand : FieldTutorial
{
    public override bool IsTimely => Thing() != null;

    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Opened<GameSceneUI>(), Present(Thing, Say(11, -1))];

    ActorStatic? Thing() => Actors.StaticActors.Find(thing => _layersContainer.GroundLayer.GetTileData(thing.TilePosition) is { IsDeadNotHole: true, IsUnderClouds: false });
}
