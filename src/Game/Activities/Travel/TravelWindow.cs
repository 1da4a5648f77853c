using Qel.Vo.UI;

namespace Qel.Vo;

/// <summary>The travel map: the camp, the trips and how to get there.</summary>
[Window("Ui/TravelWindow", WindowType.Window, 0)]
public sealed class TravelWindow : Window
{
    const float CardWidth = 244, Gap = 12, LeastWidth = 700;

    [Inject] internal SaveListenerBase _saveListener = null!;
    readonly TravelWindowCard[] _cards =
    [
        new(IngameActivityType.None, Art.ui_view_home, "[win_travel_camp_title]", "[win_travel_camp_text]",
            Icon(Art.tree_fruit, 140).At(Bottom, 58, 40), Icon(Art.birdhouse_5, 140).At(Bottom, -44, 40), Icon(Art.chicken_3, 92).At(Bottom, 30, 14)),
        new(IngameActivityType.Madagascar, Art.ui_view_isle, "[travel_window_card_madagascar_title]", "[win_travel_text_1]", Icon(Art.balloon, 200).At(Bottom, -46, 26), Icon(Art.fruit_tree_wild, 116).At(Bottom, 56, 34)),
        new(IngameActivityType.Atlantis, Art.ui_view_reef, "[travel_window_card_atlantis_title]", "[win_travel_text_2]",
            Icon(Art.reef_boat, 128).At(Top, -20, 14), Icon(Art.coral_8, 108).At(Bottom, 46, 18), Icon(Art.coral_3, 76).At(Bottom, -56, 18)),
        new(null, Art.ui_view_soon, "[win_travel_soon_title]", "[win_travel_soon_text]", Icon(Art.cloud_nap, 168).At(Centre, 0, -6)),
    ];
    readonly Text _text = Line("");
    readonly SideSlideAnimation _slide = new();

    public TravelWindow() => Build(Page("[win_travel_title]", 1120, 560, [Row(Gap, [Layers([]).Grow(), .. _cards.Select(card => card.Object.Width(CardWidth)), Layers([]).Grow()]).Height(410), _text.Height(24)], _slide));

    static IngameActivityModel Trips => PlayerProfile.Instance.IngameActivityModel;

    public override void UpdateWindow()
    {
        // The next trip may be offered while the player looks.
        foreach (var card in _cards) card.Show(((TravelWindowArguments)Arguments!).IsTimerVisible && Trips.CurrentIngameActivity == null);
        _slide.Items[0].Item.Width(MathF.Max(LeastWidth, _cards.Count(card => card.Object.Active) * (CardWidth + Gap) + 112));
        _text.Content = State();
    }

    protected override void OnEnabled()
    {
        _saveListener.StartSaveProcess(true).Forget();
        this.On<TimeTickEvent>(_ => UpdateWindow());
    }

    protected override void OnDisabled() => EventObserversDisposer.ClearEventObservers(this);

    static string State() => (GameLevelManager.IsInGameActivity(), Trips.CurrentIngameActivity) switch
    {
        (true, _) => Localization.Translate("[travel_window_ingameactivity_in_process]"),
        (_, { } trip) => Localization.Translate(trip.IsTradeDone() ? "[travel_window_ingameactivity_already]" : "[travel_window_description]", Localization.Translate(trip.ActivityType.GetEventName())),
        _ when Trips.IngameActivitiesUnlocked => $"{Localization.Translate("[win_travel_timer]")} {TimeController.SecondsToHMSString(TimeController.TimestampLeft(Trips.CooldownEndTimestamp), TimeController.TimeFormat.DependsOnTimeClamped)}",
        _ => "",
    };
}
