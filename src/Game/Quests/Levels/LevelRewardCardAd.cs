using Game.Client.Utils.Extensions;

namespace Qel.Vo;

/// <summary>One more card for a won level, for whoever watches a video.</summary>
public sealed partial class LevelRewardCardAd : AdButtonBase
{
    /// <summary>Hidden, it takes no room.</summary>
    public void SetActiveState(bool isActive)
    {
        _cardCanvasGroup.SetActive(isActive);
        Object.Rect.Free = !isActive;
    }

    protected override void OnStarted()
    {
        _adType = AdViewType.LevelRewardCard;
        base.OnStarted();
        _rewardAmount.Content = $"{_dropConfig.Value}";
        (_videoIcon.Active, _adText.Object.Active) = (!AdController.IsAdForFree, !AdController.IsAdForFree);
        SetActiveState(AdController.IsOffered(_adType));
    }

    protected override void UpdateVisual()
    {
        _collectedMarkCanvasGroup.SetActive(_adIsShown);
        _showAdButtonCanvasGroup.SetActive(!_adIsShown);
    }
}
