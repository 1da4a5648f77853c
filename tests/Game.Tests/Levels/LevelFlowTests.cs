using Gaming.ClientUtilities;
using Gaming.Facade;
using LocalServices.Cloud;

namespace Game.Tests.Levels;

/// <summary>From the camp into a level, and out of it again, through the buttons that a player presses.</summary>
public sealed class LevelFlowTests : IDisposable
{
    readonly string _before = App.Folder;
    readonly HeadlessHost _game;

    public LevelFlowTests()
    {
        App.Folder = Directory.CreateTempSubdirectory().FullName;
        HttpTransport.Answers = new CloudAnswers(Path.Combine(App.Folder, "cloud"));
        RemoteSaveManager.Services = new GamingServicesV1();
        PlayerProfile.Instance = null!;
        _game = new(() => new FieldHost());
        Assert.True(_game.RunUntil(() => FieldHost.IsPlayable, 60), string.Join("\n", _game.Errors));
    }

    static EnergyManager Energy => EnergyManager.Instance!;
    static LevelsModel Levels => PlayerProfile.Instance.LevelsModel;

    public void Dispose()
    {
        _game.Dispose();
        PlayerProfile.Instance.ReleaseInstance();
        GameLevelManager.Reset();
        HttpTransport.Answers = null;
        Directory.Delete(App.Folder, recursive: true);
        App.Folder = _before;
    }

    [Fact]
    public void A_level_is_paid_for_once_and_opens_even_if_the_game_ends_on_the_way()
    {
        var energy = Energy.CurEnergy;
        Press("[hud_play]");
        var play = Find("[win_level_play]")!;
        _game.Tap(play);
        _game.Tap(play);
        Assert.Equal((energy - LevelSettingsStorage.Instance.GetEnergyCost(1), 1), (Energy.CurEnergy, Levels.CurUserActiveSpotId));
        Assert.True(_game.RunUntil(() => SceneContext.CurSceneContext is LevelContext, 60));
        Assert.Equal(1, GameLevelManager.CurLevelID);
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void Who_has_no_energy_for_the_next_level_is_asked_and_can_go_home()
    {
        GoTo(2);
        Energy.CurEnergy = 1;
        UIManager.Instance.Show<LevelPlayWindow>(new LevelPlayWindowArg(3));
        Press("[win_level_play]");
        Assert.Equal((1, true), (Energy.CurEnergy, UIManager.Instance.IsWindowActive<EnergyWindow>(checkPending: true)));
        UIManager.Instance.Hide<EnergyWindow>();
        Press("[win_level_camp]");
        Assert.True(_game.RunUntil(GameLevelManager.IsCamp, 60));
        Assert.Empty(_game.Errors);
    }

    static ButtonWidget? Find(string key) => UIManager.Instance.Object.All<ButtonWidget>(asleepToo: false)
        .Find(part => part.Object.All<Text>(asleepToo: false).Exists(text => text.Content == LocalizationManager.Instance.Translate(key)));

    void GoTo(int level)
    {
        var way = FieldHost.GoTo(level);
        Assert.True(_game.RunUntil(() => way.IsCompleted, 60));
    }

    void Press(string key)
    {
        Assert.True(_game.RunUntil(() => Find(key) != null, 10), key);
        _game.Run(1);
        _game.Tap(Find(key)!);
        _game.Run(1);
    }
}
