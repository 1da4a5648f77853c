using Gallery;
using Qel.Vo.TutorialLogic;

namespace Presentation.Tests;

/// <summary>A small place of one's own in the real scene, drawn from above; its lower left tile is (0, 0).</summary>
public abstract class FieldTest : IDisposable
{
    protected FieldTest(params string[] rows) : this(GameLevelManager.CampLevelID, rows) { }

    protected FieldTest(int level, params string[] rows)
    {
        PlayerProfile.Instance = null!;
        var map = Land.Map(level, 0, 0, GlobalEnums.TileSubType.CampGrass, rows);
        Game = new(() => new FieldHost(level, Prepare(map)));
        Game.WaitFor(() => PlayerProfile.IsConfigurated, 60);
        // The first lesson would stop the birds and shade the land.
        PlayerProfile.Instance.TutorialModel.SetTutorCompleted(ContextTutors.OnboardingZone1);
        Game.WaitFor(() => FieldHost.IsPlayable, 60);
    }

    protected HeadlessHost Game { get; }
    protected static ActorsLayer Actors => FieldHost.Field.ActorsLayer;
    protected static GroundLayer Ground => FieldHost.Field.GroundLayer;

    public void Dispose()
    {
        GC.SuppressFinalize(this);
        Game.Dispose();
        PlayerProfile.Instance.ReleaseInstance();
        GameLevelManager.Reset();
    }

    /// <summary>What stands there from the beginning.</summary>
    protected virtual MapData Prepare(MapData map) => map;

    protected static ActorStatic Put(ActorStaticType type, int x, int y) => Actors.SpawnNewStaticActor(type, new(x, y), SpawnCause.Undefined)!;
}
