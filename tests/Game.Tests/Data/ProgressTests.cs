namespace Game.Tests.Data;

public sealed class ProgressTests : PlayerTests
{
    static ExperienceModel Experience => Player.ExperienceModel;
    static LevelsModel Levels => Player.LevelsModel;

    [Fact]
    public void Several_levels_can_be_gained_at_once()
    {
        Hear<ExperienceUpdateEvent>(_ => $"{Experience.CurLevelExp} at level {Experience.CurLevel}");
        Hear<ExperienceLevelUpdateEvent>(e => $"{e.PreviousLevel} to {e.CurrentLevel}");
        Hear<AnalyticCampLevelUp>(e => $"{e.CurrentCampXp} left");
        Assert.False(Experience.TryAddExperience(10));
        Player.CampModel.UnlockZone(3);

        Assert.False(Experience.TryAddExperience(0));
        Assert.True(Experience.TryAddExperience(99));
        Assert.Equal((1, 1), (Experience.GetExpToLevelUp(), Experience.CalculateNewLevel()));
        Assert.True(Experience.TryAddExperience(201));
        Restart();
        Assert.Equal((1, 3, 0), (Experience.CurLevel, Experience.CalculateNewLevel(), Experience.GetExpToLevelUp()));
        Experience.ConfirmLevelUp(3);

        Assert.False(Experience.TryAddExperience(5));
        Assert.Equal((300, 50, 0), (Experience.TotalExperience, Player.ResourcesModel[ResourceType.CampExp], Experience.GetNextLevelExpNeeded()));
        Assert.Equal(["99 at level 1", "300 at level 1", "1 to 3", "50 left"], Heard);
    }

    [Fact]
    public void The_level_up_screen_waits_for_the_flight_even_when_that_is_cut_short()
    {
        var filter = UIManager.Instance.UiFilter;
        Player.CampModel.UnlockZone(3);
        var flight = Experience.AddExperienceAnimated(100, default, forceFake: false)!;
        Assert.Equal((false, true), (filter.CanStartProcessCommand(typeof(LevelUpScreen)), filter.CanStartProcessCommand(typeof(StoreWindow))));
        flight.Kill();
        Assert.True(filter.CanStartProcessCommand(typeof(LevelUpScreen)));
        Assert.Null(Experience.AddExperienceAnimated(0, default, forceFake: false));
    }

    [Fact]
    public void Bird_points_go_up_and_down_their_record_only_up()
    {
        Hear<MaxBirdpowerRaisedEvent>(e => $"best {e.OldValue} to {e.MaxBirdPower}");
        Hear<BirdPointUpdateEvent>(e => $"{e.OldValue} to {e.Value}");
        var birds = Player.CampModel.BirdPointModel;
        foreach (var points in new[] { 10, 7, 7, 12 }) birds.BirdPoints = points;

        Assert.Equal(["best 0 to 10", "0 to 10", "10 to 7", "best 10 to 12", "7 to 12"], Heard);
    }

    [Fact]
    public void A_won_level_makes_way_for_the_next()
    {
        Assert.True(Levels.IsLevelCompleted(GameLevelManager.CampLevelID));
        Levels.GetCurrentLevelData()!.BestTime = 50;
        Assert.Equal(1, Levels.OpenNextLevel());
        Assert.Null(Levels.AddLevelData(2));
        Restart();

        Assert.Equal((2, false, 0), (Levels.CurrentLevel, Levels.IsLevelDataExist(1), Levels.GetCurrentLevelData()!.BestTime));
        Assert.Equal(["Level with id 2 is exist in data"], Game.Errors);
    }

    [Theory]
    [InlineData(3, new[] { 4, 6 }, 6, new[] { 0, 7, 10000 })]
    [InlineData(3, new[] { 6, 4 }, 6, new[] { 0, 7, 10000 })]
    [InlineData(9, new[] { 4, 6 }, 9, new[] { 0, 10000 })]
    public void Levels_of_older_saves_count_as_won(int won, int[] known, int then, int[] left)
    {
        Levels.CleanAllLevels();
        Set(Levels, "_lastLastCompletedLevel", won);
        foreach (var id in (int[])[0, .. known, 10000]) Levels.AddLevelData(id);
        Levels.MigrateLevelData(true);

        Assert.Equal(then, Levels.LastCompletedLevel);
        Assert.Equal(left, Enumerable.Range(0, 20001).Where(Levels.IsLevelDataExist));
        Assert.Empty(Game.Errors);
    }

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(2, 3, 66)]
    [InlineData(29, 100, 29)]
    public void Taken_cards_in_percent_until_the_next_level(int claimed, int offered, int percent)
    {
        var cards = Player.LevelRewardModel;
        (cards.LastClaimedPaidRewardCount, cards.LastPaidRewardCount) = (claimed, offered);
        Assert.Equal((0, percent), (cards.GetFreeClaimRewardPercent(), cards.GetPaidClaimRewardPercent()));
        new OnLevelLoaded(2).Invoke();
        Assert.Equal(0, cards.LastPaidRewardCount);
    }
}
