namespace Qel.Vo.Common.Data;

[Serializable]
public sealed class EnterRewardModel : IPlayerModel
{
    int _lastRewardClaimed;
    int _lastClaimTimestamp;

    public int LastRewardClaimed => _lastRewardClaimed;

    /// <summary>The time of the last claim. When the clock was set back since then, the claim counts as one of the new date, so that the next reward comes a day later.</summary>
    public long LastClaimTimestamp => _lastClaimTimestamp = Math.Min(_lastClaimTimestamp, TimeController.Timestamp);

    public void Init(bool isNewCreatedObject) { }

    public void Dispose() { }

    public void SetClaimReward() => (_lastRewardClaimed, _lastClaimTimestamp) = (_lastRewardClaimed + 1, TimeController.Timestamp);
}
