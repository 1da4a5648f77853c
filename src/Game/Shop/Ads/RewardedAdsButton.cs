namespace Qel.Vo.UI;

/// <summary>A button that gives a resource for an ad, a limited number of times a day. Then it shows the time until the next one.</summary>
public sealed class RewardedAdsButton : AdButtonBase
{
    readonly Text _rewardAmount = Label(""), _adCounter = Label("", 16), _timerText = Heading("");
    readonly SceneObject _timeContainer;
    readonly UiGlowAnimation _shine = new();
    readonly ButtonWidget _button;

    internal RewardedAdsButton()
    {
        _adType = AdViewType.AdButton;
        _showAdButton = _button = Button([Icon(Art.icon_video), Icon(Art.icon_crystal, 30), _rewardAmount]);
        Build(Column(4, [
            _button.With(new CardGlow(), _shine).Height(60),
            Layers([_adCounter, _timeContainer = Row(6, [Icon(Art.icon_clock, 28), _timerText])]).Height(30),
        ]).Size(200, 94));
    }

    protected override void UpdateVisual()
    {
        var (isOffered, ads) = (AdController.IsOffered(_adType), PlayerProfile.Instance.AdModel);
        var left = ads.GetCurrentCount(_adType);
        // Shows the time only when the daily limit is reached, not while an ad is still loading.
        (_timeContainer.Active, _adCounter.Object.Active, _shine.Enabled, _button.Interactable) = (left < 1, left > 0, isOffered, isOffered);
        _rewardAmount.Content = $"x{_dropConfig.Value}";
        _adCounter.Content = $"{left}/{ads.GetMaxCount(_adType)}";
        _timerText.Content = TimeController.SecondsToHMSString(ads.GetTimestampToRestore(_adType), TimeController.TimeFormat.DependsOnTimeClamped);
    }
}
