using Game.Client.Utils.Extensions;

namespace Qel.Vo;

/// <summary>The prize of a won level that costs watching an ad.</summary>
public sealed partial class LevelRewardCardAd : AdButtonBase
{
    /// <summary>True once the ad was watched.</summary>
    internal bool IsCollected => _adIsShown;

    protected override void OnStarted()
    {
        _adType = AdViewType.LevelRewardCard;
        base.OnStarted();
        _rewardAmount.Content = $"{_dropConfig.Value}";
        _adText.Object.Active = !AdController.IsAdForFree;
    }

    protected override void UpdateVisual()
    {
        _yours.Object.Active = _adIsShown;
        _face.Sprite = _adIsShown ? Art.ui_card_chosen : Art.ui_slot;
        _collectedMarkCanvasGroup.SetActive(_adIsShown);
        _showAdButtonCanvasGroup.SetActive(!_adIsShown);
    }
}
