namespace Qel.Vo;

/// <summary>Fills an empty place with one object of each type, with free tiles between them.</summary>
public sealed class TestLevelInitiator : Component
{
    const int Step = 2;

    // These types need contents that only their creator can set.
    readonly HashSet<ActorStaticType> ignoreWithSpawn = [ActorStaticType.Undefined, ActorStaticType.Random, ActorStaticType.StaticBubble];

    protected override void OnStarted()
    {
        if (GameLevelManager.CurrentMapData is { StaticObjects.Count: 0 }) SpawnAllStaticActors(Scene.First<PlaygroundParallelogram>()!);
    }

    void SpawnAllStaticActors(IPlaygroundLayersContainer layers)
    {
        var places = new Queue<Cell>(layers.GroundLayer.GetFreeAliveTiles().Select(tile => tile.position).Where(cell => cell.X % Step == 0 && cell.Y % Step == 0).OrderBy(cell => cell.X).ThenBy(cell => cell.Y));
        foreach (var type in Enum.GetValues<ActorStaticType>().Distinct().Except(ignoreWithSpawn))
        {
            if (ActorConfigStorage.Instance.GetStaticObject(type) == null || !ActorsStorage.Instance.HaveActorInStorage(type)) continue;
            if (!places.TryDequeue(out var place)) return;
            try { layers.ActorsLayer.SpawnNewStaticActor(type, place, SpawnCause.Undefined); }
            catch (Exception e) { Log.Error(new InvalidOperationException($"Can't spawn {type}", e)); }
        }
    }
}
