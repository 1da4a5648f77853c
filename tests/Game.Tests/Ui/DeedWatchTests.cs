namespace Game.Tests.Ui;

/// <summary>A save knows whether the player has done something since another one.</summary>
public sealed class DeedWatchTests : IDisposable
{
    readonly PlayedGame _game = new();

    static UIManager Windows => UIManager.Instance;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Whatever_the_player_does_counts_except_in_the_settings()
    {
        Assert.True(IsDeed(() =>
        {
            _game.Host.Point(Screen.Size / 2, true);
            _game.Host.Point(Screen.Size / 2, false);
        }));
        Open<ExperienceInformationWindow>();
        Assert.True(IsDeed(Close<ExperienceInformationWindow>));
        Open<ExperienceInformationWindow>();
        Assert.True(IsDeed(() => _game.Host.Type(ConsoleKey.Escape)));

        Assert.False(IsDeed(() => _game.Host.Tap(Scene.First<SettingsButton>()!)));
        Assert.True(Windows.IsWindowShown<SettingsWindow>());
        Assert.False(IsDeed(() => _game.Host.Tap(Windows.GetWindow<SettingsWindow>()._soundSwitch)));
        Windows.Show<GeneralTwoButtonPopup>(new GeneralTwoButtonPopup.GeneralTwoButtonPopupArg("", "", "", () => { }));
        _game.Host.Run(2);
        Assert.False(IsDeed(Close<GeneralTwoButtonPopup>));

        // What comes over the settings is no part of them.
        Open<ExperienceInformationWindow>();
        Assert.True(IsDeed(Close<ExperienceInformationWindow>));
        Assert.False(IsDeed(() => _game.Host.Type(ConsoleKey.Escape)));
        Assert.False(Windows.IsWindowActive<SettingsWindow>(checkPending: true));
    }

    bool IsDeed(Action does)
    {
        var save = RemoteSaveManager.Instance!.RemoteSaveData!;
        var before = save.LastDeed;
        does();
        _game.Host.Run(2);
        return save.LastDeed != before;
    }

    void Open<T>() where T : Window
    {
        Windows.Show<T>();
        _game.Host.Run(2);
        Assert.True(Windows.IsWindowShown<T>());
    }

    void Close<T>() where T : Window
    {
        _game.Host.Tap(Windows.GetWindow<T>().Object.FindBelow<CloseButton>()!);
        _game.Host.Run(2);
        Assert.False(Windows.IsWindowShown<T>());
    }
}
