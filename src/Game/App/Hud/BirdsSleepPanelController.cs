namespace Qel.Vo;

/// <summary>Tells the player that all birds are asleep, at most once per delay.</summary>
public sealed class BirdsSleepPanelController
{
    readonly int _showDelay = GeneralConfigStorage.Instance.GetGeneralParam("all_birds_sleep_show_panel_delay")?.IntValue ?? 0;
    int _lastShowTimeStamp;

    public bool TryShow()
    {
        if (BaseAnimalController.Instance?.IsAnyAnimalActive() == true || !GameLevelManager.IsCampOrInGameActivity()) return false;
        var now = TimeController.LocalTimestamp;
        if (_lastShowTimeStamp + _showDelay >= now) return false;
        _lastShowTimeStamp = now;
        Show();
        return true;
    }

    internal static void Show() =>
        UIManager.Instance.Show<MainInfoPanelWindow>(new MainPanelWindowArgs(2, null, LocalizationManager.Instance.Translate("[all_birds_sleeping]")));
}
