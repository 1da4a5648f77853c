namespace Qel.Vo.UI;

/// <summary>A button that gives crystals for an ad, or shows the time until the next one.</summary>
public sealed class StoreAdButton : AdButtonBase
{
    const int MostShown = 9999;

    internal readonly Text _amount = Label(""), _count = Label("", 16).Aligned(Right);
    internal readonly SceneObject _timer;
    internal readonly ButtonWidget _button;
    readonly Text _timerText = Heading("");
    bool _isAdButtonShow;

    internal StoreAdButton()
    {
        _adType = AdViewType.AdButton;
        _showAdButton = _button = FilmButton("[win_store_video_button]");
        _timer = Row(6, [Icon(Art.icon_clock, 34), _timerText]).Hidden();
    }

    static AdModel Ads => PlayerProfile.Instance.AdModel;

    protected override void UpdateVisual()
    {
        var left = Math.Clamp(Ads.GetCurrentCount(_adType), 0, MostShown);
        _count.Content = left < 1 ? $"<color=#ff350d>0</color>/{Ads.GetMaxCount(_adType)}" : $"{left}/{Ads.GetMaxCount(_adType)}";
        _amount.Content = $"{_dropConfig.Value}";
        UpdateActiveState(isUsedUp: left < 1);
    }

    protected override void OnEnabled() => _isAdButtonShow = false;

    // Shows the time only when the daily limit is reached, not while an ad is still loading.
    void UpdateActiveState(bool isUsedUp)
    {
        var isOffered = AdController.IsOffered(_adType);
        (_button.Object.Active, _button.Interactable, _timer.Active) = (!isUsedUp, isOffered, isUsedUp);
        if (isUsedUp) _timerText.Content = TimeController.SecondsToHMSString(Ads.GetTimestampToRestore(_adType), TimeController.TimeFormat.DependsOnTimeClamped);
        if (!isOffered || _isAdButtonShow || !Object.IsAwake) return;
        _isAdButtonShow = true;
        AdController.InvokeAdAnalyticEvent(AdViewType.AdButton);
    }
}
