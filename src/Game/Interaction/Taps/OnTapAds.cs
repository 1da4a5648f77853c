namespace Qel.Vo;

/// <summary>Gives a reward after a video ad, or at once to players who need not watch ads.</summary>
public sealed class OnTapAds : OnTapAction
{
    internal Figure? _reward, _film;
    [Inject] internal BubbleAdController? _adController;

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        if (_film != null) _film.Object.Active = !AdController.IsAdForFree;
        if (_adController != null && _reward != null) _reward.Sprite = ActorsStorage.Instance.GetGuiResourceIco(_adController.Reward);
    }

    public override bool Launch()
    {
        var placement = $"{AdController.GetLocationType(AdViewType.CampBubble)}";
        new AnalyticAdRewardedClickEvent(placement, $"{_adController?.Reward}", AdController.IsAdForFree).Invoke();
        AdController.Earn(() => _adController?.AddReward(this), () => _adController?.OnAdCompleted(this), placement);
        return true;
    }
}
