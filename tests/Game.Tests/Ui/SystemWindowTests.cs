using Gaming.ClientUtilities;
using Gaming.Facade;
using LocalServices.Cloud;

namespace Game.Tests.Ui;

/// <summary>What the game itself says and asks, over the camp.</summary>
public sealed class SystemWindowTests : IDisposable
{
    readonly string _before = App.Folder;
    readonly HeadlessHost _game;

    public SystemWindowTests()
    {
        App.Folder = Directory.CreateTempSubdirectory().FullName;
        HttpTransport.Answers = new CloudAnswers(Path.Combine(App.Folder, "cloud"));
        RemoteSaveManager.Services = new GamingServicesV1();
        PlayerProfile.Instance = null!;
        _game = new(() => new FieldHost());
        Assert.True(_game.RunUntil(() => FieldHost.IsPlayable, 60), string.Join("\n", _game.Errors));
        _game.Run(1);
    }

    static UIManager Windows => UIManager.Instance;

    public void Dispose()
    {
        Assert.Empty(_game.Errors);
        _game.Dispose();
        PlayerProfile.Instance.ReleaseInstance();
        GameLevelManager.Reset();
        HttpTransport.Answers = null;
        Directory.Delete(App.Folder, recursive: true);
        App.Folder = _before;
    }

    [Theory]
    [InlineData("cloud", "True")]
    [InlineData("device", "False")]
    [InlineData("doubt", "cancel")]
    [InlineData("close", "cancel")]
    public void A_choice_between_two_games_is_reported_once(string way, string expected)
    {
        var reports = new List<string>();
        var cloud = new RemoteSaveData();
        cloud.SaveProfileBinary(PlayerProfile.Instance).ContinueWith(_ => { });
        _game.Run(1);
        Windows.Show<SaveMergeWindow>(new SaveMergeWindow.SaveMergeWindowArg { CloudSave = cloud, OnChooseResult = isCloud => reports.Add($"{isCloud}"), OnCancel = () => reports.Add("cancel") });
        _game.Run(1.5f);
        if (way != "close")
        {
            Press<SaveMergeWindow>(way == "device" ? "[save_merge_window_current_game_button]" : "[save_merge_window_cloud_save_button]");
            if (way == "doubt") Windows.Hide();
            else
            {
                var question = way == "device" ? "[cloud_save_confirm_upload_button]" : "[cloud_save_confirm_remote_button]";
                var answer = Find<GeneralTwoButtonPopup>(question);
                answer.Press();
                answer.Press();
            }
            _game.Run(2);
        }
        if (way is "doubt" or "close") Windows.Hide();
        _game.Run(2);
        Assert.Equal([expected], reports);
        Assert.False(Windows.IsWindowActive<SaveMergeWindow>(true));
        Assert.IsType<GameSceneUI>(Windows.GetTopWindow());
        Assert.False(TimeController.IsPausedTime);
    }

    [Fact]
    public void Explanations_stop_the_field_only_while_they_are_shown()
    {
        Windows.Show<ExperienceInformationWindow>();
        _game.Run(2);
        Assert.True(TimeController.IsGameplayPaused);
        _game.Type(ConsoleKey.Escape);
        _game.Run(2);
        Assert.False(TimeController.IsGameplayPaused);
    }

    [Fact]
    public void Players_are_asked_once_a_day_and_never_below_a_window_that_goes_first()
    {
        var player = PlayerProfile.Instance;
        player.TutorialModel.SetTutorCompleted(ContextTutors.OnboardingBuildCoinStorage);
        Windows.Show<EnterRewardWindow>(new EnterRewardWindowArgs(1, new Qel.Vo.Rewards.EnterRewardManager().GetConfigs()));
        _game.Run(2);
        player.CampModel.BirdPointModel.BirdPoints++;
        Windows.Hide<EnterRewardWindow>();
        _game.Run(3);
        Assert.IsType<GameSceneUI>(Windows.GetTopWindow());

        player.CampModel.BirdPointModel.BirdPoints++;
        _game.Run(2);
        Assert.IsType<RateUsWindow>(Windows.GetTopWindow());
        Windows.Hide();
        _game.Run(2);
        Scene.First<CampContext>()!.RateUsWindowController.UpdateAllowReturnToCamp();
        player.CampModel.BirdPointModel.BirdPoints = 1000;
        _game.Run(2);
        Assert.IsType<GameSceneUI>(Windows.GetTopWindow());
        Windows.Show<SettingsWindow>();
        _game.Run(2);
        Assert.True(Windows.IsWindowShown<SettingsWindow>());
    }

    ButtonWidget Find<T>(string key) where T : Window
    {
        var words = LocalizationManager.Instance.Translate(key);
        ButtonWidget? found = null;
        Assert.True(_game.RunUntil(() => (found = Windows.GetWindow<T>().Object.All<ButtonWidget>(asleepToo: false)
            .Find(button => button.Object.All<Text>().Exists(text => text.Content == words))) != null, 20));
        return found!;
    }

    void Press<T>(string key) where T : Window
    {
        Find<T>(key).Press();
        _game.Run(2);
    }
}
