using Gallery;
using Gaming.ClientUtilities;
using Gaming.Facade;
using LocalServices.Cloud;

namespace Interaction.Tests;

/// <summary>Things are tapped on a small meadow of the real game. Only told seconds count.</summary>
public abstract class TapTest : IDisposable
{
    readonly string _before = App.Folder;
    readonly Func<SceneObject> _scene;

    protected TapTest(int level, params string[] rows)
    {
        App.Folder = Directory.CreateTempSubdirectory().FullName;
        HttpTransport.Answers = new CloudAnswers(Path.Combine(App.Folder, "cloud"));
        _scene = () => new FieldHost(level, Land.Map(level, 0, 0, GlobalEnums.TileSubType.Default, rows));
        Game = Open();
    }

    protected HeadlessHost Game { get; private set; }
    protected static ActorsLayer Layer => FieldHost.Field.ActorsLayer;
    protected static GroundLayer Ground => FieldHost.Field.GroundLayer;
    protected static ResourcesModel Purse => PlayerProfile.Instance.ResourcesModel;
    protected static List<DynamicBubbleItemData> Bubbles => [.. Layer.DynamicActors.Select(actor => actor.Data).OfType<DynamicBubbleItemData>()];

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        Close();
        HttpTransport.Answers = null;
        Directory.Delete(App.Folder, recursive: true);
        App.Folder = _before;
    }

    /// <summary>Closes the window and starts the game again.</summary>
    protected void Restart()
    {
        Close();
        Game = Open();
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

    HeadlessHost Open()
    {
        RemoteSaveManager.Services = new GamingServicesV1();
        PlayerProfile.Instance = null!;
        var game = new HeadlessHost(_scene);
        Assert.True(game.RunUntil(() => FieldHost.IsPlayable, 60));
        TimeController.IsGameplayPaused = true;
        return game;
    }

    void Close()
    {
        TimeController.IsGameplayPaused = false;
        Game.Dispose();
        PlayerProfile.Instance.ReleaseInstance();
        GameLevelManager.Reset();
    }
}
