using Engine;
using Qel.Vo;
using Qel.Vo.Configs;
using Qel.Vo.Data;

namespace Bench.Budgets;

/// <summary>The game code of the whole camp with 100 birds of all kinds at work and 600 things. Nothing is drawn.</summary>
sealed class Animals : Budget
{
    const int Birds = 100, Things = 600;

    static readonly ActorStaticType[] _work = [ActorStaticType.Plant_2, ActorStaticType.Stone_2, ActorStaticType.Plant_4, ActorStaticType.Dry_bush, ActorStaticType.Water_generator_1, ActorStaticType.Puddle_1];

    public override IEnumerable<Line> Measure()
    {
        WholeCamp.Open();
        Fill(FieldHost.Field);
        Stage.Time(1200, Stage.GameFrame);
        var frames = Stage.Time(3600, Stage.GameFrame);
        var layer = FieldHost.Field.ActorsLayer;
        yield return new(frames[frames.Count * 95 / 100], 2, $"ms in 95 of 100 frames of {layer.DynamicActors.Count} birds among {layer.StaticActors.Count} things; half take {frames[frames.Count / 2]:0.00}, the longest {frames[^1]:0.0}");
        yield return new(QuietGarbage(layer), 0, "bytes left behind by a usual frame in which nobody begins anything");
    }

    static long QuietGarbage(ActorsLayer layer)
    {
        var all = new List<long>();
        for (var i = 0; i < 1200; i++)
        {
            var busy = Doings(layer);
            var left = Stage.Garbage(1, Stage.GameFrame);
            if (Doings(layer) == busy) all.Add(left);
        }
        all.Sort();
        return all[all.Count / 2];
    }

    static int Doings(ActorsLayer layer)
    {
        var all = new HashCode();
        foreach (var actor in layer.DynamicActors) if (actor is ActorAnimal { CurrentBehaviour: { } doing } animal) all.Add((doing, doing.State, animal.Gait._puppet.Playing()).GetHashCode());
        all.Add(layer.StaticActors.Count);
        return all.ToHashCode();
    }

    static void Fill(IPlaygroundLayersContainer field)
    {
        Scene.First<GameplayInstaller>()!.Object.Scene!.Container.Get<AnimalFieldLimitManager>().CurrentLimit = Birds * 2;
        ActorDynamicType[] species = [.. Enum.GetValues<ActorDynamicType>().Where(type => ActorDataCreator.GenerateDynamicItemData(type, default) is AnimalItemData && ActorConfigStorage.Instance.GetDynamicObject(type) != null)];
        var free = new Queue<TileData>(field.GroundLayer.GetNearestFreeAliveTiles(default));
        for (var i = 0; field.ActorsLayer.StaticActors.Count < Things && free.TryDequeue(out var tile); i++)
            field.ActorsLayer.SpawnNewStaticActor(_work[i % _work.Length], tile.position, SpawnCause.Undefined);
        foreach (var (i, tile) in GameLevelManager.CurrentMapData!.Tiles.Where(tile => tile.IsAlive()).Take(Birds).Index())
            field.ActorsLayer.SpawnNewDynamicActor(species[i % species.Length], field.GroundLayer.CellConverter.CellToWorld(tile.position), false, false);
    }
}
