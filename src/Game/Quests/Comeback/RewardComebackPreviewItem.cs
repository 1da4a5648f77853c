namespace Qel.Vo.UI;

/// <summary>One object of the comeback gift, with its amount.</summary>
public sealed class RewardComebackPreviewItem : Component
{
    const string _labelFormat = "[offer_enefy_2_time_format]";
    const int NoTime = -1;

    readonly RewardComebackTargetUI _rewardComebackTargetUI = new();
    readonly Text _countText = Label("x3", 36), _timeText = Label("30 min");

    public RewardComebackPreviewItem() => Build(Layers([_rewardComebackTargetUI.At(Top), _countText.At(Bottom, 0, 34), _timeText.At(Bottom, 0, 4)]).Size(230, 290));

    public void Init(Enum actorType, int itemCount, int time)
    {
        _rewardComebackTargetUI.SetData(actorType);
        var isTimed = time != NoTime && itemCount == 1;
        _countText.Content = isTimed ? "∞" : time == NoTime && itemCount > 0 ? itemCount.ToString(CultureInfo.InvariantCulture) : "";
        _timeText.Content = isTimed ? LocalizationManager.Instance.Translate(_labelFormat, time / TimeController.Seconds) : "";
    }

    public void PlayEffect(float delay) => _rewardComebackTargetUI.PlayEffect(delay);
}
