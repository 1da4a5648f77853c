using System.Numerics;
using Playing;
using static Qel.Vo.ActorStaticType;

namespace Game.Tests.Lessons;

/// <summary>A new player does what Mossy says, or something else.</summary>
public sealed class FirstLessonsTests : IDisposable
{
    readonly PlayedGame _played;

    public FirstLessonsTests()
    {
        Config.Tests.Tables.FillAll(Path.Combine(AppContext.BaseDirectory, "content", "Configs"));
        _played = new(withLessons: true);
    }

    static ActorsLayer Actors => FieldHost.Field.ActorsLayer;
    static List<int> Zones => PlayerProfile.Instance.CampModel.OpenedTileGroups;
    static int Birds => Actors.DynamicActors.Count(actor => actor is ActorAnimal);
    static TutorialManager Lessons => Scene.First<TutorialManager>()!;

    HeadlessHost Game => _played.Host;

    public void Dispose() => _played.Dispose();

    static Vector2 PlaceOf(Cell cell) => Camera.Main!.ToScreen(Actors.CellConverter.CellToWorld(cell));

    void Drag(Cell from, Cell to)
    {
        Game.Run(1);
        var (start, end) = (PlaceOf(from) + new Vector2(0, 15), PlaceOf(to) + new Vector2(0, 15));
        Game.Point(start, true);
        for (var i = 1; i <= 8; i++) Game.Point(Vector2.Lerp(start, end, i / 8f), true);
        Game.Point(end, false);
        Game.Run(3);
    }

    // In the light if there is any.
    void Press()
    {
        Game.Run(1);
        var place = Scene.First<TutorialClickMask>()?.Opening?.Centre ?? Screen.Size / 2;
        for (var i = 0; i < 2; i++) Game.Point(place, i == 0);
        Game.Run(.1f);
    }

    void Skip() => Game.Tap(Scene.First<TutorialContext>()!.Object.All<Button>(asleepToo: false)[0]);

    void UseWaterUntil(Func<bool> isWet) => Assert.True(Game.RunUntil(() =>
    {
        if (Actors.StaticActors.Find(thing => thing.Data!.IsCurType(water_1) && thing.IsAvailableToAction()) is { } water) water.OnTapAction();
        return isWet();
    }, 200));

    static void AssertAllIsGivenBack()
    {
        Assert.False(Lessons.IsAnyTutorialNow || Lessons.TutorialDialogUiLocker.IsLocked || TimeController.IsGameplayPaused || Scene.First<CameraBehaviour>()!.IsBlockedByUIButton);
        Assert.False(GameplayLockController.IsLocked(GameLock.AnimationOnField) || GameLevelManager.CurrentMapData!.Tiles.Any(tile => tile.Locker.HaveLock<DropTileLock>()));
    }

    void LearnToOpenLand()
    {
        Drag(new(-1, -9), new(-1, -8));
        Assert.Equal(1, Birds);
        for (var i = 0; i < 5 && !Zones.Contains(1); i++) Press();
        Assert.Contains(1, Zones);
    }

    [Fact]
    public void Who_follows_them_has_three_birds_and_two_zones()
    {
        // Nothing but the eggs answers.
        Game.Tap(Scene.First<PlayButton>()!);
        Game.Run(1);
        Assert.IsAssignableFrom<GameSceneUI>(UIManager.Instance.GetTopWindow());
        LearnToOpenLand();
        _played.Kill();

        Game.Run(1);
        while (Scene.First<TutorialDialog>() != null) Press();
        UseWaterUntil(() => Scene.First<TutorialFingerDragAnimation>() != null);
        Drag(new(4, -9), new(4, -8));
        Assert.Equal(2, Birds);
        for (var i = 0; i < 5 && !Zones.Contains(2); i++) Press();
        Assert.Contains(2, Zones);
        _played.Kill();

        Drag(new(-1, -5), new(-2, -5));
        Assert.Equal(3, Birds);
        UseWaterUntil(() => GameLevelManager.CurrentMapData!.Tiles.First(tile => tile.position == new Cell(-1, 0)).IsAlive());
        for (var i = 0; i < 60 && Lessons.IsAnyTutorialNow; i++)
        {
            if (Scene.First<TutorialClickMask>() != null) Press();
            else Game.Run(1);
        }
        Assert.Single(Actors.StaticActors, thing => thing.Data!.IsCurType(goose_egg1));
        AssertAllIsGivenBack();
        Assert.Empty(_played.Errors);
    }

    [Fact]
    public void Whoever_skips_one_is_free_and_never_asked_again()
    {
        Game.Run(1);
        Skip();
        AssertAllIsGivenBack();
        _played.Restart();
        Game.Run(1);
        Assert.False(Lessons.IsAnyTutorialNow);
        Drag(new(-1, -9), new(-1, -8));
        Assert.Equal(1, Birds);
    }

    [Fact]
    public void One_that_cannot_go_on_ends_by_itself()
    {
        Game.Run(1);
        foreach (var egg in Actors.StaticActors.FindAll(thing => thing.Data!.IsCurType(chicken_egg1))) Actors.DestroyActor(egg, 0);
        Game.Run(4);
        AssertAllIsGivenBack();
    }

    [Fact]
    public void Who_has_opened_the_land_already_needs_none()
    {
        Zones.AddRange([1, 2, 3]);
        _played.GoTo(GameLevelManager.CampLevelID);
        Game.Run(1);
        AssertAllIsGivenBack();
    }

    [Fact]
    public void What_is_new_in_the_camp_is_tried_once()
    {
        var player = PlayerProfile.Instance;
        Zones.AddRange([1, 2, 3, 4, 5]);
        while (player.LevelsModel.CurrentLevel < 4) player.LevelsModel.OpenNextLevel();
        player.CampModel.UnclaimedTrailerRewards.AddUnclaimed(chicken_egg1);
        _played.GoTo(GameLevelManager.CampLevelID);
        Press();
        Assert.Equal(0, player.CampModel.UnclaimedTrailerRewards.Count);
        _played.GoTo(GameLevelManager.CampLevelID);
        Press();
        Assert.True(Game.RunUntil(() => !player.CampModel.DailyRewardManager.RewardIsReady, 5));
        AssertAllIsGivenBack();
        _played.GoTo(GameLevelManager.CampLevelID);
        Game.Run(1);
        Assert.False(Lessons.IsAnyTutorialNow);
    }
}
