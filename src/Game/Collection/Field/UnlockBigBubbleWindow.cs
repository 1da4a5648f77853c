namespace Qel.Vo.UI;

/// <summary>Sells the content of a big bubble for crystals while the bubble exists.</summary>
[Window("Ui/UnlockBigBubbleWindow", WindowType.Popup, 0)]
public sealed partial class UnlockBigBubbleWindow : Window
{
    const string TextKey = "[big_bubble_window_description]", TextKey2 = "[big_bubble_window_description2]";

    public ActorStaticType ContainedItem => Bubble.Actors.FirstOrDefault()?.CurType is ActorStaticType item ? item : ActorStaticType.Undefined;
    public int Cost => ActorConfigStorage.Instance.GetStaticObject(ContainedItem)?.Params.GetParam("big_bubble_cost") ?? 0;

    UnlockBigBubbleWindowArgs Told => (UnlockBigBubbleWindowArgs)Arguments!;
    BigBubbleItemData Bubble => Told.BubbleData;

    public override void UpdateWindow()
    {
        var level = ActorConfigStorage.Instance.GetStaticObject(ContainedItem)?.Level ?? 0;
        _mainText.Content = $"{Localization.Translate(TextKey, ActorsHelpers.GetLocalizedName(ContainedItem), level)}\n\n{Localization.Translate(TextKey2)}";
        _costText.ShowPrice(ResourceType.Crystal, Cost);
        _actorUI.SetActorAsync(ContainedItem, true).Forget();
        ShowTime();
    }

    protected override void OnCreated() => _buyButton.Click += OnClick;

    protected override void OnEnabled() => this.On<TimeTickEvent>(OnSecondTick);

    protected override void OnDisabled() => EventObserversDisposer.ClearEventObservers(this);

    // The bubble itself takes the crystals when its content has been placed.
    void OnClick()
    {
        Told.OnBuy();
        UIManager.Instance.Hide();
    }

    void OnSecondTick(TimeTickEvent e)
    {
        ShowTime();
        if (Told.IsOutdated) UIManager.Instance.Hide<UnlockBigBubbleWindow>();
    }

    void ShowTime() => _timerText.Content = TimeController.SecondsToHMSString(Bubble.TimeRemaining, TimeController.TimeFormat.DependsOnTimeClamped);
}
