using Game.Client.Utils.Extensions;

namespace Qel.Vo;

/// <summary>The prize of a won level that costs watching an ad.</summary>
public sealed partial class LevelRewardCardAd : AdButtonBase
{
    static LevelRewardModel Prizes => PlayerProfile.Instance.LevelRewardModel;

    /// <summary>True once the ad was watched, even if the game has ended since then.</summary>
    internal static bool IsCollected => Prizes.FilmLevel == GameLevelManager.CurLevelID;

    protected override void OnStarted()
    {
        _adType = AdViewType.LevelRewardCard;
        base.OnStarted();
        _rewardAmount.Content = $"{_dropConfig.Value}";
        _adText.Object.Active = !AdController.IsAdForFree;
    }

    protected override void UpdateVisual()
    {
        _yours.Object.Active = IsCollected;
        _face.Sprite = IsCollected ? Art.ui_card_chosen : Art.ui_slot;
        _collectedMarkCanvasGroup.SetActive(IsCollected);
        _showAdButtonCanvasGroup.SetActive(!IsCollected);
    }

    protected override void TakeReward()
    {
        base.TakeReward();
        Prizes.FilmLevel = GameLevelManager.CurLevelID;
        Object.FindUp<RewardWindow>()?.UpdateCollectedCards();
    }
}
