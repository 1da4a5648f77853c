using Playing;

namespace Game.Tests.Camp;

/// <summary>A whole trip, from the map to the way home.</summary>
public sealed class TripPlayTests : IDisposable
{
    readonly PlayedGame _played = new();

    static PlayerProfile Player => PlayerProfile.Instance;
    static IngameActivityItem Trip => Player.IngameActivityModel.CurrentIngameActivity!;

    HeadlessHost Game => _played.Host;

    public void Dispose() => _played.Dispose();

    [Fact]
    public void Who_packs_what_is_asked_for_flies_wins_prizes_and_comes_home()
    {
        Player.EnterRewardModel.SetClaimReward();
        Player.TutorialModel.SetTutorCompleted(ContextTutors.CampAutoMergeButtonPresentation);
        Player.CampModel.OpenedTileGroups.Add(6);
        Player.CampModel.BirdPointModel.BirdPoints = 60;
        Assert.Equal(IngameActivityType.Madagascar, Trip.ActivityType);
        // Its news leads to the list, also when the game ended in the middle of it.
        Game.WaitFor(() => Scene.First<TutorialDialog>() != null, 10);
        Scene.First<SaveListenerBase>()!.StartSaveProcess(true).Forget();
        _played.Kill();
        Game.WaitFor(() =>
        {
            if (Scene.First<TutorialDialog>() != null) Game.Point(Screen.Size / 2, Input.Touches.IsEmpty);
            return UIManager.Instance.IsWindowShown<IngameActivityTradeWindow>();
        }, 10);
        UIManager.Instance.Hide();

        foreach (var item in Trip.TradeItems)
            foreach (var tile in FieldHost.Field.GroundLayer.GetFreeAliveTiles().Take(item.NededCount).ToList())
                FieldHost.Field.ActorsLayer.SpawnNewStaticActor((ActorStaticType)item.ActorType.CurType!, tile.position, SpawnCause.Undefined);
        // One thing by the button that stands over it, all others at once.
        Game.Run(1);
        Game.Tap(Scene.All<IngameActivityTradePopup>().MinBy(popup => Vector2.Distance(popup.Object.Rect.WorldArea.Centre, Screen.Size / 2))!.Object.All<ButtonWidget>().Single());
        Assert.Equal(1, Trip.TradeItems.Sum(item => item.Progress));
        Show<IngameActivityTradeWindow>(new IngameActivityTradeWindowArgs(Trip)).FindTradeItems();
        Assert.True(Trip.IsTradeDone());
        Game.WaitFor(() => Scene.First<IngameActivityContext>() != null && Scene.First<SaveListenerBase>() is { IsDisabled: false }, 60);

        // Who buys the ticket late is shown the prizes it opens, though he has passed them.
        Player.ResourcesModel.AddResource(new(ResourceType.MadagascarProgress, Trip.Road[1].FreeConfig.points));
        Trip.TrophyRoadItem.TakeRewardFreeCount = 2;
        var road = Show<TrophyRoadWindow>(new TrophyRoadWindowArgs(Trip)).Object.FindBelow<Scroll>()!;
        Assert.True(road.Place.X > 0);
        Trip.IsPremiumActivated = true;
        UIManager.Instance.GetWindow<TrophyRoadWindow>().UpdateWindow();
        Assert.Equal(0, road.Place.X);
        UIManager.Instance.Hide();
        (Trip.IsPremiumActivated, Trip.TrophyRoadItem.TakeRewardFreeCount) = (false, 0);

        // Nothing is lost when the program ends there, and the time runs on without it.
        _played.Restart();
        Assert.Equal(2, Trip.GetAvailableRewardCount());
        _played.Kill(TimeSpan.FromDays(4));
        Assert.Equal(2, Trip.GetAvailableRewardCount());
        Game.WaitFor(() =>
        {
            // Gifts for the new day come first.
            if (UIManager.Instance.GetTopWindow() is not (GameSceneUI or TrophyRoadWindow or IngameActivityEndWindow)) UIManager.Instance.Hide();
            return UIManager.Instance.IsWindowShown<IngameActivityEndWindow>();
        }, 60);
        Game.Run(2);
        Game.Tap(Scene.First<IngameActivityEndWindow>()!.Object.All<ButtonWidget>().Single());
        Game.WaitFor(() => Player.IngameActivityModel.CurrentIngameActivity == null && Scene.First<CampContext>() != null && Scene.First<SaveListenerBase>() is { IsDisabled: false }, 60);
        Assert.Equal(0, Player.ResourcesModel[ResourceType.MadagascarProgress]);
        Assert.Empty(_played.Errors);
    }

    [Fact]
    public void Waves_leave_presents_on_open_coasts_of_the_reef_and_go_on_after_a_restart()
    {
        Player.EnterRewardModel.SetClaimReward();
        Player.CampModel.OpenedTileGroups.AddRange([12, 402]);
        Player.CampModel.BirdPointModel.BirdPoints = 240;
        Player.IngameActivityModel.TryAddActivity(IngameActivityConfigStorage.Instance.GetIngameActivityConfig(IngameActivityType.Atlantis)!);
        Trip.TradeItems.ForEach(item => item.Progress = item.NededCount);
        Trip.StartActivity();
        var reef = IngameActivityHelper.ToLevelId(IngameActivityType.Atlantis);
        _played.GoTo(reef);
        Game.WaitFor(() => Scene.First<IngameActivityWaveController>() is { CurrentWave: not null }, 30);

        var waves = Scene.First<IngameActivityWaveController>()!;
        var coast = waves.CurrentWave!.Tiles;
        Assert.Equal(7, coast.Count);
        Assert.All(FieldHost.Field.ActorsLayer.StaticActors, thing => Assert.NotNull(thing.Object.FindBelow<UnderwaterItem>()));
        Assert.Equal(7, FieldHost.Field.GroundLayer.GetFreeAliveTiles(coast).Count);
        // None comes while a window hides the field.
        UIManager.Instance.Show<WaveInformationWindow>();
        Game.WaitFor(() => UIManager.Instance.IsWindowShown<WaveInformationWindow>());
        waves.CurrentWave.SetTime(0);
        Game.Run(8);
        Assert.Equal(0, waves.WaveCount);
        UIManager.Instance.Hide();
        Game.WaitFor(() => waves.WaveCount == 1, 30);
        Assert.Contains(coast, tile => FieldHost.Field.ActorsLayer.GetStaticActorAt(tile.position) != null);
        Assert.InRange(waves.CurrentWave.WaveTime, 290, 480);

        Game.Run(3);
        _played.Restart();
        _played.GoTo(reef);
        Game.WaitFor(() => Scene.First<IngameActivityWaveController>() is { CurrentWave: not null }, 30);
        Assert.Equal(1, Scene.First<IngameActivityWaveController>()!.WaveCount);
        Assert.Empty(_played.Errors);
    }

    T Show<T>(IWindowArgs args) where T : Window
    {
        UIManager.Instance.Show<T>(args);
        Game.WaitFor(() => UIManager.Instance.IsWindowShown<T>());
        return UIManager.Instance.GetWindow<T>();
    }
}
