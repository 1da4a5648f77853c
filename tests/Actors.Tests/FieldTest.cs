using Gallery;

namespace Actors.Tests;

/// <summary>A lawn of the camp, drawn from above; the lower left tile is (0, 0).</summary>
public abstract class FieldTest : IDisposable
{
    readonly Land _land;

    protected FieldTest(params string[] rows)
    {
        if (!PlayerProfile.IsConfigurated) PlayerProfile.Initialize(null);
        Map = Land.Map(0, 0, 0, GlobalEnums.TileSubType.CampGrass, rows);
        _land = new(Map, Biome.Camp);
        Host = new(() => _land);
        Host.WaitFor(() => _land.GroundLayer.IsConfigurated);
    }

    protected HeadlessHost Host { get; }
    protected MapData Map { get; }
    protected ActorsLayer Layer => _land.ActorsLayer;
    protected GroundLayer Ground => _land.GroundLayer;

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        Host.Dispose();
    }

    /// <summary>What was raised since, in order.</summary>
    protected List<T> Hear<T>() where T : EventBase
    {
        var heard = new List<T>();
        EventObserversDisposer.BindGameEventObserver<T>(_land, heard.Add);
        return heard;
    }

    protected ActorStatic Put(ActorStaticType type, int x, int y) => Layer.SpawnNewStaticActor(type, new(x, y), SpawnCause.Undefined)!;
}
