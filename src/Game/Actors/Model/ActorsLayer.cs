namespace Qel.Vo;

/// <summary>Owns all things on the field: they come and go only through it.</summary>
public sealed partial class ActorsLayer : PlaygroundLayer
{
    public Actor? AddItemToGame(ActorItemData? data, SpawnCause spawnCause) => default;

    public ActorStatic? SpawnNewStaticActor(ActorStaticType type, Cell cell, SpawnCause spawnCause) =>
        AddItemToGame(ActorDataCreator.GenerateStaticItemData(cell, type), spawnCause) as ActorStatic;

    public void SpawnExtraResource(OnExtraResourceGained e) { }

    public void DestroyActor(Actor? actor, float delayDestroy) { }
}
