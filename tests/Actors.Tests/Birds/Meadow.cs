using Config.Tests;
using Gallery;
using Gaming.ClientUtilities;
using Gaming.Facade;
using LocalServices.Cloud;

namespace Actors.Tests.Birds;

/// <summary>A small place of the real game for birds to live in. The camp unless another level is asked for.</summary>
public abstract class Meadow : IDisposable
{
    readonly string _before = App.Folder;

    protected Meadow(int level, params string[] rows)
    {
        // Other tests leave tables of a few rows behind.
        Tables.FillAll(Path.Combine(AppContext.BaseDirectory, "content", "Configs"));
        App.Folder = Directory.CreateTempSubdirectory().FullName;
        HttpTransport.Answers = new CloudAnswers(Path.Combine(App.Folder, "cloud"));
        RemoteSaveManager.Services = new GamingServicesV1();
        PlayerProfile.Instance = null!;
        var map = Land.Map(level, 0, 0, GlobalEnums.TileSubType.CampGrass, rows);
        Game = new(() => new FieldHost(level, map));
        Game.WaitFor(() => PlayerProfile.IsConfigurated, 60);
        PlayerProfile.Instance.TutorialModel.LearnFirstSteps();
        Game.WaitFor(() => FieldHost.IsPlayable, 60);
    }

    protected HeadlessHost Game { get; }

    protected static ActorsLayer Layer => FieldHost.Field.ActorsLayer;
    protected static GroundLayer Ground => FieldHost.Field.GroundLayer;
    protected static IEnumerable<ActorAnimal> Birds => Layer.DynamicActors.OfType<ActorAnimal>();

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        Game.Dispose();
        PlayerProfile.Instance.ReleaseInstance();
        GameLevelManager.Reset();
        HttpTransport.Answers = null;
        Directory.Delete(App.Folder, recursive: true);
        App.Folder = _before;
    }

    protected static ActorStatic Put(ActorStaticType type, int x, int y) => Layer.SpawnNewStaticActor(type, new(x, y), SpawnCause.Undefined)!;

    protected static ActorAnimal Hatch(ActorDynamicType type, int x, int y) =>
        (ActorAnimal)Layer.SpawnNewDynamicActor(type, Ground.CellConverter.CellToWorld(new(x, y)), false, false)!;
}
