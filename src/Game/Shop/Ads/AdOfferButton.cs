namespace Qel.Vo.UI;

/// <summary>A button that pays for an offer with a number of ads instead of money. They can be watched over several days.</summary>
public sealed class AdOfferButton : Component
{
    const string AdOfferWatchPrice = "ad_offer_watch_price", TryCountKey = "[ad_offer_button_try_left]", TimerTryKey = "[ad_offer_button_try_timer]", Placement = nameof(GlobalEnums.ADsSource.ads_offers);
    const AdViewType Place = AdViewType.Offers;

    readonly OfferShopItem _offerShopItem;
    readonly ShopItemConfig _row;
    readonly Action _applyDrop;
    readonly int _needWatchCount;
    readonly Text _counter = Label("", 16), _tryCountLabel = Note("");
    readonly Slider _pbSlider = Bar(Art.ui_fill_sun);

    [Inject] internal SaveListenerBase _saveListener = null!;
    [Inject] internal BuyProcessor _buyProcessor = null!;
    DoubleClick _watching;
    bool _isActivated;

    internal readonly ButtonWidget _showAdButton = FilmButton("[win_offer_watch]");

    internal AdOfferButton(OfferShopItem offerShopItem, ShopItemConfig row, Action applyDrop)
    {
        (_offerShopItem, _row, _applyDrop) = (offerShopItem, row, applyDrop);
        _needWatchCount = Math.Max(1, (int)Math.Round(row.dollar_price / FirebaseConfigs.GetConfig(AdOfferWatchPrice).DoubleValue));
        Build(Column(4, [
            Row(10, [_showAdButton.Grow(), _pbSlider.Holding([_counter.Fill()]).Size(70, 30)]).Height(54),
            _tryCountLabel.Height(22),
        ]).Width(240));
    }

    public static int TryCount => Ads.GetCurrentCount(Place);

    static AdModel Ads => PlayerProfile.Instance.AdModel;

    public void UpdateButtonState()
    {
        _tryCountLabel.Content = TryCount > 0
            ? AdController.IsAdForFree ? "" : LocalizationManager.Instance.Translate(TryCountKey, TryCount)
            : LocalizationManager.Instance.Translate(TimerTryKey, TimeController.SecondsToHMSString(Ads.GetTimestampToRestore(Place), TimeController.TimeFormat.DependsOnTimeClamped));
        _showAdButton.Interactable = TryCount > 0;
    }

    public void UpdateProgressBar()
    {
        _counter.Content = $"{_offerShopItem.AdShowCount}/{_needWatchCount}";
        _pbSlider.Value = _offerShopItem.AdShowCount / (float)_needWatchCount;
    }

    public void ShowRewardedVideo()
    {
        if (_watching.IsSecond() || _isActivated) return;
        if (!AdController.IsOffered(Place))
            InfoWidget.Warn("[ad_not_awailable]");
        else AdController.Earn(AddReward, AddReward, Placement);
    }

    protected override void OnCreated()
    {
        _showAdButton.Click += ShowRewardedVideo;
        AdController.InvokeAdAnalyticEvent(AdViewType.AdButton);
    }

    protected override void OnEnabled()
    {
        this.On<TimeTickEvent>(_ => UpdateButtonState());
        UpdateButtonState();
        UpdateProgressBar();
    }

    protected override void OnDisabled() => EventObserversDisposer.ClearEventObservers(this);

    void AddReward() => Count().Forget();

    // Waits for a running save, so that the last ad and the goods are saved together.
    async Task Count()
    {
        _isActivated = _offerShopItem.AdShowCount + 1 >= _needWatchCount;
        if (_isActivated) await Wait.Until(() => !_saveListener.IsSaving);
        using (new SaveBlockingTransaction())
        {
            Ads.WatchAd(Place);
            _offerShopItem.AdShowCount++;
            if (_isActivated) _buyProcessor.StartProcessDrop(_applyDrop, _row);
        }
        AdController.TryChangeCacheVideoState();
        if (this.IsAlive())
        {
            UpdateProgressBar();
            UpdateButtonState();
        }
        await _saveListener.StartSaveProcess(_isActivated);
    }
}
