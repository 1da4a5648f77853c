using Qel.Vo.UI;

namespace Qel.Vo;

/// <summary>A trip is over: all prizes won, or the time is up.</summary>
[Window("Ui/IngameActivityEndWindow", WindowType.Popup, 0)]
public sealed class IngameActivityEndWindow : Window
{
    readonly Text _title = Label("", 36), _text = Name("");
    readonly Picture _vehicle = Picture(Art.balloon);
    readonly ButtonWidget _homeButton = MainButton("[win_trip_end_button]");

    public IngameActivityEndWindow()
    {
        var (stage, group) = (new Stage(Art.zuri, Art.parrot_4) { PanelWidth = 620 }, new CanvasGroup());
        Build(Layers([
            stage,
            Fitted(8, Layers([
                _vehicle.At(Top).Size(230, 330),
                Panel(_title, 620, 262, [_text.Grow(), Alone(_homeButton.Size(330, 76))], isClosable: false).At(Bottom),
            ]).Size(640, 650)).With(group),
        ]).With(new MinigamesWindowAnimation { _stage = stage, _panel = group }));
    }

    IngameActivityEndWindowArgs Told => (IngameActivityEndWindowArgs)Arguments!;

    public override void UpdateWindow()
    {
        var (isDone, type) = (Told.Trip.IsRoadComplete, (int)Told.Trip.ActivityType);
        _vehicle.Sprite = Told.Trip.ActivityType == IngameActivityType.Atlantis ? Art.reef_boat : Art.balloon;
        _title.Content = Localization.Translate(isDone ? "[win_trip_end_title_complete]" : "[win_trip_end_title]");
        _text.Content = Localization.Translate(isDone ? $"[ingame_activity_end_complete_{type}]" : $"[ingame_activity_end_not_complete_{type}]");
    }

    protected override void OnCreated() => _homeButton.Click += () =>
    {
        _homeButton.Interactable = false;
        UIManager.Instance.Hide();
        Told.OnHome();
    };

    protected override void OnEnabled()
    {
        _homeButton.Interactable = true;
        if (Told.Trip.IsRoadComplete) PlayWin(Told.Trip.ActivityType == IngameActivityType.Atlantis ? GlobalEnums.OneShotSoundType.AtlantisWin : GlobalEnums.OneShotSoundType.MadagascarWin).Forget();
    }

    // Alone: the music waits for its end, also when the player has gone on.
    static async Task PlayWin(GlobalEnums.OneShotSoundType sound)
    {
        if (AudioManager.Instance is not { } audio || SFXStorage.GetSound(sound) is not { } win || audio.AudioSoundModule.PlayEffect(win, single: false) == null) return;
        audio.AudioMusicModule.ToggleEnable(false);
        await Wait.RealSeconds(win.Clip.Length);
        audio.AudioMusicModule.Configurate();
    }
}
