namespace Qel.Vo.Common.Data;

[Serializable]
public sealed class EnterRewardModel : IPlayerModel
{
    int _lastRewardClaimed;
    int _lastClaimTimestamp;

    public int LastRewardClaimed => _lastRewardClaimed;
    public long LastClaimTimestamp => _lastClaimTimestamp;

    public void Init(bool isNewCreatedObject) { }

    public void Dispose() { }

    public void SetClaimReward() => (_lastRewardClaimed, _lastClaimTimestamp) = (_lastRewardClaimed + 1, TimeController.Timestamp);
}
