using Qel.Vo.UI;

namespace Qel.Vo;

/// <summary>Tells that a trip is over. Confetti and fireworks show only when all prizes were won.</summary>
[Window("Ui/IngameActivityEndWindow", WindowType.Popup, 0)]
public sealed class IngameActivityEndWindow : Window
{
    const float FireWorkShowDelay = 1, SecondsBetweenFireworks = .55f;

    // Places of the fireworks, from the middle of the screen.
    static readonly Vector2[] _sky = [new(-420, 210), new(400, 240), new(-250, 60), new(300, 90), new(-500, 90), new(480, 130)];

    readonly Text _title = Label("", 36), _text = Name("");
    readonly Picture _vehicle = Picture(Art.balloon);
    readonly ButtonWidget _homeButton = MainButton("[win_trip_end_button]");
    readonly Particles[] _confetti = Confetti(290);
    readonly SceneObject _effectContainer = Layers([]);
    readonly Stage _stage = new(Art.zuri, Art.parrot_4) { PanelWidth = 620 };

    public IngameActivityEndWindow()
    {
        var group = new CanvasGroup();
        Build(Layers([
            _stage, _effectContainer, .. _confetti,
            Fitted(8, Layers([
                _vehicle.At(Top).Size(230, 330),
                Panel(_title, 620, 262, [_text.Grow(), Alone(_homeButton.Size(330, 76))], isClosable: false).At(Bottom),
            ]).Size(640, 650)).With(group),
        ]).With(new MinigamesWindowAnimation { _stage = _stage, _panel = group }));
    }

    IngameActivityEndWindowArgs Told => (IngameActivityEndWindowArgs)Arguments!;

    public override void UpdateWindow()
    {
        var (isDone, type, isAway) = (Told.Trip.IsRoadComplete, Told.Trip.ActivityType, GameLevelManager.IsInGameActivity());
        var wasThere = PlayerProfile.Instance.LevelsModel.IsLevelDataExist(IngameActivityHelper.ToLevelId(type));
        _vehicle.Sprite = type.GetPictures().Vehicle;
        _title.Content = Localization.Translate(isDone ? "[win_trip_end_title_complete]" : isAway ? "[win_trip_end_title]" : "[win_trip_over_title]");
        _text.Content = Localization.Translate(
            isDone ? type.GetIngameAcitvityEndCompleteText()
            : Told.Trip.ReachedSteps == 0 && !wasThere ? "[win_trip_missed_text]"
            : Told.Trip.ReachedSteps == 0 ? "[win_trip_end_text_no_prize]"
            : isAway ? type.GetIngameAcitvityEndNotCompleteText()
            : "[win_trip_over_text]");
        _homeButton.Object.FindBelow<TranslatableText>()!.SetKey(isAway ? "[win_trip_end_button]" : "[win_trip_over_button]");
        _stage.IsFestive = isDone;
        _stage.Birds = type == IngameActivityType.Atlantis ? (Art.octavia, Art.seahorse_4) : (Art.zuri, Art.parrot_4);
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
        foreach (var confetti in _confetti) confetti.Object.Active = false;
        if (!Told.Trip.IsRoadComplete) return;
        PlayWin(Told.Trip.ActivityType == IngameActivityType.Atlantis ? GlobalEnums.OneShotSoundType.AtlantisWin : GlobalEnums.OneShotSoundType.MadagascarWin).Forget();
        Run(Celebrate());
    }

    // Turns the music off until the fanfare ends, even when the window closes before.
    static async Task PlayWin(GlobalEnums.OneShotSoundType sound)
    {
        if (AudioManager.Instance is not { } audio || SFXStorage.GetSound(sound) is not { } win || audio.AudioSoundModule.PlayEffect(win, single: false) == null) return;
        audio.AudioMusicModule.ToggleEnable(false);
        await Wait.RealSeconds(win.Clip.Length);
        audio.AudioMusicModule.Configurate();
    }

    IEnumerator<Wait> Celebrate()
    {
        yield return Wait.RealSeconds(FireWorkShowDelay);
        foreach (var confetti in _confetti) confetti.Object.Active = true;
        foreach (var place in _sky)
        {
            VFXStorage.InstantiateIngameActivityVFX(Told.Trip.ActivityType, _effectContainer).Position = new(place, 0);
            yield return Wait.RealSeconds(SecondsBetweenFireworks);
        }
    }
}
