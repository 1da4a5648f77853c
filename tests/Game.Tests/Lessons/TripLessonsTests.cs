using Playing;

namespace Game.Tests.Lessons;

/// <summary>What hosts and Mossy tell about trips.</summary>
public sealed class TripLessonsTests : IDisposable
{
    readonly PlayedGame _played = new();

    HeadlessHost Game => _played.Host;

    public void Dispose() => _played.Dispose();

    [Theory]
    [InlineData(IngameActivityType.Madagascar, new[] { ContextTutors.FirstMadagascarOpen, ContextTutors.MadagascarAllBirdsSleep, ContextTutors.MadagascarResources, ContextTutors.IngameActivityProgressTaken })]
    [InlineData(IngameActivityType.Atlantis, new[] { ContextTutors.AtlantisFirstOpen, ContextTutors.AtlantisAllBirdsAsleep, ContextTutors.AtlantisResourcesAdded, ContextTutors.AtlantisProgressTaken })]
    public void On_the_way_all_is_explained_and_lit_and_nobody_is_kept(IngameActivityType trip, ContextTutors[] lessons)
    {
        PlayerProfile.Instance.EnterRewardModel.SetClaimReward();
        PlayerProfile.Instance.CampModel.OpenedTileGroups.Add(IngameActivityConfigStorage.Instance.GetIngameActivityConfig(trip)!.condition_zone_id);
        PlayerProfile.Instance.CampModel.BirdPointModel.BirdPoints = 240;
        PlayerProfile.Instance.IngameActivityModel.TryAddActivity(IngameActivityConfigStorage.Instance.GetIngameActivityConfig(trip)!);
        PlayerProfile.Instance.IngameActivityModel.CurrentIngameActivity!.StartActivity();
        _played.GoTo(IngameActivityHelper.ToLevelId(trip));
        Game.Run(2);
        foreach (var lesson in lessons)
        {
            var isLit = false;
            var manager = Scene.First<TutorialManager>()!;
            if (lesson is ContextTutors.MadagascarAllBirdsSleep or ContextTutors.AtlantisAllBirdsAsleep) BaseAnimalController.Instance!.AnimalAiList.Clear();
            manager.StartTutorial(lesson);
            Assert.True(Game.RunUntil(() =>
            {
                isLit |= Scene.First<TutorialClickMask>()?.Opening != null;
                if (Scene.First<TutorialDialog>() != null) Game.Point(Screen.Size / 2, Input.Touches.IsEmpty);
                return !manager.IsAnyTutorialNow;
            }, 30), $"{lesson} does not end");
            Assert.Equal(lesson is not (ContextTutors.FirstMadagascarOpen or ContextTutors.AtlantisFirstOpen), isLit);
            UIManager.Instance.Hide<TrophyRoadWindow>();
            Game.Run(1);
        }
        Assert.Empty(_played.Errors);
    }

    [Fact]
    public void Land_that_has_got_its_carving_is_shown()
    {
        var camp = PlayerProfile.Instance.CampModel;
        PlayerProfile.Instance.EnterRewardModel.SetClaimReward();
        camp.OpenedTileGroups.AddRange(Enumerable.Range(1, 10));
        camp.BirdPointModel.BirdPoints = 200;
        camp.UnclaimedBubbleRewards.AddUnclaimed(ActorStaticType.MAD_Small_totem_bird);
        _played.GoTo(GameLevelManager.CampLevelID);
        var manager = Scene.First<TutorialManager>()!;
        Game.WaitFor(() => Go(manager.HaveActiveTutorial<FirstTotemAutoExchangeTutor>() && Scene.First<TutorialClickMask>()?.Opening != null), 60);
        Game.WaitFor(() => Go(!manager.IsAnyTutorialNow), 60);
        Assert.Empty(_played.Errors);

        // Past all that comes first.
        bool Go(bool isThere)
        {
            if (isThere) return true;
            if (Scene.First<TutorialDialog>() != null) Game.Point(Screen.Size / 2, Input.Touches.IsEmpty);
            else if (!UIManager.Instance.Stack.IsBusy() && UIManager.Instance.GetTopWindow() is not GameSceneUI) UIManager.Instance.Hide();
            return false;
        }
    }
}
