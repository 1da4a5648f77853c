namespace Qel.Vo;

/// <summary>Gives its reward after a video, or at once to those who need not watch any.</summary>
public sealed class OnTapAds : OnTapAction
{
    internal Figure? _reward;
    [Inject] internal BubbleAdController? _adController;

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        if (_adController != null && _reward != null) _reward.Sprite = ActorsStorage.Instance.GetGuiResourceIco(_adController.Reward);
    }

    public override bool Launch()
    {
        new AnalyticAdRewardedClickEvent($"{AdController.GetLocationType(AdViewType.CampBubble)}", $"{_adController?.Reward}", AdController.IsAdForFree).Invoke();
        if (AdController.IsAdForFree) _adController?.AddReward(this);
        else if (NetworkManager.Instance?.TryShowNetworkError(NetworkErrorPopupType.InternetConnectionError) == true) return false;
        else _adController?.ShowAd(this);
        return true;
    }
}
