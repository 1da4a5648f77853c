using Qel.Vo.Cheats;

namespace Game.Tests.DevTools;

public sealed class CheatsTests
{
    [Fact]
    public void Shortcuts_are_made_only_where_a_tool_shows_them()
    {
        var (made, pressed) = (0, 0);
        Offer(ActiveScene.None);
        Assert.Equal(0, made);

        using var game = new HeadlessHost(() => Layers([new Camera(), new CheatsWindow()]));
        game.Run();
        Offer(ActiveScene.None);
        Offer(ActiveScene.GameScene);
        game.Tap(Scene.First<CheatsWindow>()!.Object.FindBelow<ButtonWidget>(asleepToo: false)!);
        game.Run(.5f);
        game.Tap(Scene.All<CheatButton>()[1].Object.FindBelow<ButtonWidget>()!);
        game.Run(.5f);
        Assert.Equal((2, 1), (made, pressed));
        Assert.Empty(Scene.All<CheatButton>());

        CheatsWindow.CleanContext(ActiveScene.GameScene);
        game.Tap(Scene.First<CheatsWindow>()!.Object.FindBelow<ButtonWidget>(asleepToo: false)!);
        game.Run(.5f);
        Assert.Equal(ActiveScene.None, Assert.Single(Scene.All<CheatButton>()).Scene);
        Assert.Empty(game.Errors);

        void Offer(ActiveScene scene) => CheatsWindow.AddCheat<CheatButton>(cheat =>
        {
            made++;
            cheat.SetButtonName("Grow").SetButtonCallback(() => pressed++, forceClose: true);
        }, scene);
    }

    [Fact]
    public void Each_shortcut_of_the_camp_works()
    {
        using var played = new PlayedGame(() => Layers([new CheatsWindow(), new FieldHost()]));
        var (game, player) = (played.Host, PlayerProfile.Instance);
        TutorialModel.SkipOnboarding(player);
        player.IngameActivityModel.TryAddActivity(Trip());
        UIManager.Instance.Show<IngameActivityTradeWindow>(new IngameActivityTradeWindowArgs(player.IngameActivityModel.CurrentIngameActivity!));
        game.Run(1);
        foreach (var button in Scene.First<CheatsWindow>()!.Object.All<CheatButton>())
        {
            button.Object.FindBelow<ButtonWidget>()!.Press();
            game.Run(.5f);
        }
        Assert.Equal(5, player.ExperienceModel.CalculateNewLevel() - player.ExperienceModel.CurLevel);
        Assert.True(player.BonusModel.HaveActiveBonus(BonusType.infinite_energy));
        Assert.Equal(2, player.LevelsModel.CurrentLevel);
        Assert.Empty(played.Errors);

        IngameActivityConfig Trip()
        {
            var row = IngameActivityConfigStorage.Instance.GetIngameActivityConfig(IngameActivityType.Madagascar)!;
            player.CampModel.OpenedTileGroups.Add(row.ConditionZoneId);
            player.CampModel.BirdPointModel.BirdPoints = row.ConditionAnimalPower;
            return row;
        }
    }

    [Fact]
    public void A_player_who_was_kept_is_played_on()
    {
        using var played = new PlayedGame(() => Layers([new CheatsWindow(), new FieldHost()]));
        CheatsWindow.AddPopup<CheatProfileSaveSwitchPopup>("Players", _ => { }, ActiveScene.None);
        var list = Scene.First<CheatsWindow>()!.Object.FindBelow<CheatProfileSaveSwitchPopup>()!.Object;
        list.Active = true;
        played.Host.Run();
        var before = Crystals;
        Press("Keep");
        PlayerProfile.Instance.ResourcesModel.SubtractResource(ResourceType.Crystal, 10);
        played.Host.WaitFor(() => Find("Level 1") != null);

        Press("Level 1");
        played.Host.WaitFor(() => Scene.First<PlaygroundParallelogram>() == null, 20);
        played.Restart();
        Assert.Equal(before, Crystals);

        ButtonWidget? Find(string name) => list.All<ButtonWidget>().FirstOrDefault(button => button.Object.FindBelow<Text>()?.Content.StartsWith(name, StringComparison.Ordinal) == true);
        void Press(string name) => Find(name)!.Press();
    }

    static int Crystals => PlayerProfile.Instance.ResourcesModel[ResourceType.Crystal];
}
