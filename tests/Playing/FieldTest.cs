using System.Numerics;
using Engine;
using Gallery;
using Qel.Events;
using Qel.Utils;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Data;
using Qel.Vo.Events;

namespace Playing;

/// <summary>A test on a field of the real game, or on one that its run has opened.</summary>
public abstract class FieldTest : IDisposable
{
    readonly GameRun _run;

    protected FieldTest(GameRun run) => _run = run;

    /// <summary>Draws a small camp from above; its lower left tile is (0, 0).</summary>
    protected FieldTest(params string[] rows) : this(GameLevelManager.CampLevelID, rows) { }

    protected FieldTest(int level, params string[] rows) => _run = new PlayedGame(() =>
        new FieldHost(level, Prepare(Land.Map(level, 0, 0, level == GameLevelManager.CampLevelID ? GlobalEnums.TileSubType.CampGrass : GlobalEnums.TileSubType.Default, rows))));

    protected static ActorsLayer Layer => FieldHost.Field.ActorsLayer;
    protected static GroundLayer Ground => FieldHost.Field.GroundLayer;
    protected static IEnumerable<ActorAnimal> Birds => Layer.DynamicActors.OfType<ActorAnimal>();

    protected PlayedGame Played => (PlayedGame)_run;
    protected HeadlessHost Game => _run.Host;

    public virtual void Dispose()
    {
        GC.SuppressFinalize(this);
        EventObserversDisposer.ClearEventObservers(this);
        _run.Dispose();
    }

    /// <summary>Closes the window and starts the game again.</summary>
    protected virtual void Restart() => Played.Restart();

    /// <summary>Changes the map before it opens.</summary>
    protected virtual MapData Prepare(MapData map) => map;

    protected static ActorStatic Put(ActorStaticType type, int x, int y) => Layer.SpawnNewStaticActor(type, new(x, y), SpawnCause.Undefined)!;

    /// <summary>Puts a thing on the free tile nearest to the middle.</summary>
    protected static ActorStatic Put(ActorStaticType type) => Layer.SpawnNewStaticActor(type, Ground.GetNearestFreeAliveTile(default)!.position, SpawnCause.Undefined)!;

    protected static ActorAnimal Hatch(ActorDynamicType type, int x, int y) => (ActorAnimal)Layer.SpawnNewDynamicActor(type, Ground.CellConverter.CellToWorld(new(x, y)), false, false)!;

    /// <summary>Lets seconds be told to everything that counts them.</summary>
    protected static void Pass(int seconds) => new TimeTickEvent(seconds).Invoke();

    /// <summary>Collects the events that are raised from now on, in order.</summary>
    protected List<T> Hear<T>() where T : EventBase
    {
        var heard = new List<T>();
        this.On<T>(heard.Add);
        return heard;
    }
}
