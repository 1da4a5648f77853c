using Qel.Vo.Quests;
using static Qel.Vo.ActorStaticType;

namespace Game.Tests.Scenes;

/// <summary>A player goes from place to place in the real game, without a window.</summary>
public sealed class PlaceTests() : FieldTest(new PlayedGame())
{
    static MapData Map => GameLevelManager.CurrentMapData!;

    void GoTo(int level, ExitLevelState exit)
    {
        var way = FieldHost.GoTo(level, exit);
        Game.WaitFor(() => way.IsCompleted, 60);
    }

    [Fact]
    public void What_was_done_in_the_camp_is_there_after_a_level()
    {
        var count = Map.StaticObjects.Count;
        var egg = Layer.StaticActors.First(actor => actor.StaticData!.ObjectType == chicken_egg1);
        var cell = egg.TilePosition;
        Layer.DestroyActor(egg, 0);
        GoTo(1, ExitLevelState.None);
        Assert.Equal((1, 1), (GameLevelManager.CurLevelID, PlayerProfile.Instance.LevelsModel.CurUserActiveSpotId));
        Assert.IsType<LevelContext>(SceneContext.CurSceneContext);
        GoTo(0, ExitLevelState.None);
        Assert.Equal(count - 1, Map.StaticObjects.Count);
        Assert.Null(Layer.GetStaticActorAt(cell));
        Assert.Equal(2, PlayerProfile.Instance.CampModel.CampVisitsCount);
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void A_goal_of_the_camp_goes_on_where_it_was_before_a_level()
    {
        const int FirstQuestsZone = 3;
        PlayerProfile.Instance.CampModel.OpenedTileGroups.Add(FirstQuestsZone);
        GoTo(0, ExitLevelState.None);
        Goal().AddProgress(1);
        GoTo(1, ExitLevelState.None);
        GoTo(0, ExitLevelState.None);
        Assert.Equal(1, Goal().CurProgress);

        static QuestBase Goal() => Assert.Single(Scene.AllOpen[0].Container.Get<QuestModuleBase>().AllMissions);
    }

    [Fact]
    public void A_won_level_opens_the_next_and_sends_its_purple_stars_home()
    {
        GoTo(1, ExitLevelState.None);
        var drawn = Map.StaticObjects.Count;
        foreach (var actor in Layer.StaticActors.Take(3).ToList()) Layer.DestroyActor(actor, 0);
        Put(purple_star_1);
        GoTo(0, ExitLevelState.Win);
        Assert.Equal(2, PlayerProfile.Instance.LevelsModel.CurrentLevel);
        Assert.Equal(1, PlayerProfile.Instance.CampModel.UnclaimedTrailerRewards.Count);
        GoTo(1, ExitLevelState.None);
        Assert.Equal(drawn, Map.StaticObjects.Count);
        Assert.DoesNotContain(Map.StaticObjects, item => item.ObjectType == purple_star_1);
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void A_place_that_cannot_be_opened_leads_to_the_camp()
    {
        LevelsCatalog.Instance!.GetLevel(2)!._levelPresetResource = "";
        GoTo(2, ExitLevelState.None);
        Assert.True(GameLevelManager.IsCamp());
        Assert.Single(Game.Errors);
        GoTo(1, ExitLevelState.None);
        Assert.Equal(1, GameLevelManager.CurLevelID);
    }

    [Fact]
    public void Two_ways_at_once_lead_to_the_first_place()
    {
        var first = FieldHost.GoTo(1);
        SceneManager.LoadScene(new LoadingGameSceneBehaviour(2, ExitLevelState.None)).Forget();
        Game.WaitFor(() => first.IsCompleted, 60);
        Assert.Equal(1, GameLevelManager.CurLevelID);
    }
}
