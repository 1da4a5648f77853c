using Qel.Vo.UI;

namespace Qel.Vo;

/// <summary>Tells the state of a trip: ready, locked, coming soon or in its cooldown.</summary>
[Window("Ui/IngameActivityStateWindow", WindowType.Popup, 0)]
public sealed class IngameActivityStateWindow : Window
{
    readonly Text _title = Label("", 36), _text = Name(""), _timerText = Heading(""), _birdPowerText = Heading("");
    readonly Picture _view = Piece(new Picture()).At(Top, 0, 9).Size(228, 232), _vehicle = Picture(Art.balloon).At(Centre, 0, -4).Size(190, 200);
    readonly IngameActivityLogoLoader _logo = new();
    readonly SceneObject _timer, _needPower;
    readonly ButtonWidget _goButton = MainButton("[win_trip_go]"), _closeButton = MainButton("[win_trip_button]"), _helpButton = RoundButton(Art.icon_info);

    public IngameActivityStateWindow() => Build(Popup(_title, 620, 436, [
        Row(20, [
            Framed(Art.ui_slot, 24, [_view, _vehicle]).Width(246),
            Column(8, [
                _logo,
                _text.Grow(),
                _timer = Column(2, [Note("[win_trip_timer]").Height(22), Row(6, [Icon(Art.icon_clock, 40), _timerText.Size(130, 44)]).Height(44)]).Height(68),
                _needPower = Row(6, [Icon(Art.icon_bird_points, 40), _birdPowerText.Size(130, 48)]).Height(48),
            ]).Grow(),
        ]).Height(254),
        Row(14, [_helpButton, Layers([_goButton.Fill(), _closeButton.Fill()]).Grow()]).Height(74),
    ]));

    IngameActivityStateWindowArgs Told => (IngameActivityStateWindowArgs)Arguments!;
    static IngameActivityModel Trips => PlayerProfile.Instance.IngameActivityModel;
    bool NeedsPower => Told is { State: IngameActivityState.Lock } told && told.CurrentBirdPower < told.RequiredBirdPower;

    public override void UpdateWindow()
    {
        var (state, pictures) = (Told.State, Told.IngameActivityType.GetPictures());
        (_view.Sprite, _vehicle.Sprite) = (pictures.View, pictures.Vehicle);
        _logo.LoadLogo(Told.IngameActivityType);
        _logo.Object.Active = state != IngameActivityState.Warning;
        _title.Content = Localization.Translate(state switch
        {
            IngameActivityState.Ready => "[win_trip_title_ready]",
            IngameActivityState.Lock => "[win_trip_title_lock]",
            IngameActivityState.Warning => "[win_trip_title_warning]",
            _ => "[win_trip_title_soon]",
        });
        _text.Content = Message((int)Told.IngameActivityType);
        _birdPowerText.Content = $"{Told.CurrentBirdPower} / {Told.RequiredBirdPower}";
        _needPower.Active = NeedsPower;
        (_goButton.Object.Active, _closeButton.Object.Active) = (state == IngameActivityState.Ready, state != IngameActivityState.Ready);
        _timer.Active = Told.TimerEnd != null;
        ShowTime();
    }

    protected override void OnCreated()
    {
        _goButton.Click += () => Told.IngameActivity?.OpenIngameActivityLevel();
        _closeButton.Click += () => UIManager.Instance.Hide();
        _helpButton.Click += () => UIManager.Instance.Show<IngameActivityInfoWindow>(new IngameActivityInfoWindowArgs(Told.IngameActivityType));
    }

    protected internal override Standstill Stops => Standstill.Gameplay;

    protected override void OnEnabled() => this.On<TimeTickEvent>(_ => ShowTime());

    protected override void OnDisabled() => EventObserversDisposer.ClearEventObservers(this);

    string Message(int trip) => Told.State switch
    {
        IngameActivityState.Ready => Localization.Translate($"[win_trip_ready_{trip}]"),
        IngameActivityState.Lock when NeedsPower => Localization.Translate("[ingame_activity_state_window_lock_bird_power]", Told.RequiredBirdPower),
        IngameActivityState.Lock => Localization.Translate(Told.IngameActivityType.GetEventStateLockMessage()),
        IngameActivityState.Warning => Localization.Translate($"[win_trip_warning_{trip}]"),
        _ when Trips.CurrentIngameActivity is { } other => Localization.Translate("[win_trip_soon_other]",
            Localization.Translate(other.ActivityType.GetEventName()), Localization.Translate(Told.IngameActivityType.GetEventName())),
        _ => Localization.Translate($"[win_trip_soon_{trip}]"),
    };

    void ShowTime()
    {
        if (Told.TimerEnd is not { } end) return;
        if (TimeController.TimesUp(end)) UIManager.Instance.Hide<IngameActivityStateWindow>();
        else _timerText.Content = TimeController.SecondsToHMSString(TimeController.TimestampLeft(end), TimeController.TimeFormat.DependsOnTimeClamped);
    }
}
