using Gallery;
using Playing;

namespace Interaction.Tests;

/// <summary>Things are tapped on a small meadow of the real game. Only told seconds count.</summary>
public abstract class TapTest : IDisposable
{
    readonly PlayedGame _played;

    protected TapTest(int level, params string[] rows)
    {
        _played = new(() => new FieldHost(level, Land.Map(level, 0, 0, GlobalEnums.TileSubType.Default, rows)));
        TimeController.IsGameplayPaused = true;
    }

    protected HeadlessHost Game => _played.Host;
    protected static ActorsLayer Layer => FieldHost.Field.ActorsLayer;
    protected static GroundLayer Ground => FieldHost.Field.GroundLayer;
    protected static ResourcesModel Purse => PlayerProfile.Instance.ResourcesModel;
    protected static List<DynamicBubbleItemData> Bubbles => [.. Layer.DynamicActors.Select(actor => actor.Data).OfType<DynamicBubbleItemData>()];

    public virtual void Dispose()
    {
        GC.SuppressFinalize(this);
        TimeController.IsGameplayPaused = false;
        _played.Dispose();
    }

    /// <summary>Closes the window and starts the game again.</summary>
    protected void Restart()
    {
        TimeController.IsGameplayPaused = false;
        _played.Restart();
        TimeController.IsGameplayPaused = true;
    }

    protected static ActorStatic Put(ActorStaticType type, int x, int y) => Layer.SpawnNewStaticActor(type, new(x, y), SpawnCause.Undefined)!;

    protected static void Pass(int seconds) => new TimeTickEvent(seconds).Invoke();

    /// <summary>Leaves so many tiles free.</summary>
    protected static void Crowd(int free)
    {
        foreach (var tile in Ground.GetNearestFreeAliveTiles(default).Skip(free)) Put(ActorStaticType.Stone_2, tile.position.X, tile.position.Y);
    }

    protected static void Clear()
    {
        foreach (var stone in Layer.StaticActors.Where(actor => actor.StaticData!.ObjectType == ActorStaticType.Stone_2).ToList()) Layer.DestroyActor(stone, 0);
    }

    protected static int Count(ActorStaticType type) => Layer.StaticActors.Count(actor => actor.StaticData!.ObjectType == type);
}
