namespace Qel.Vo.Common.Data;

[Serializable]
public sealed class LevelRewardModel : IPlayerModel
{
    int _lastFreeRewardCount;
    int _lastPaidRewardCount;
    int _lastClaimedFreeRewardCount;
    int _lastClaimedPaidRewardCount;
    int _lastRewardClaimLevel;

    public int LastFreeRewardCount { get => _lastFreeRewardCount; set => _lastFreeRewardCount = value; }
    public int LastPaidRewardCount { get => _lastPaidRewardCount; set => _lastPaidRewardCount = value; }
    public int LastClaimedFreeRewardCount { get => _lastClaimedFreeRewardCount; set => _lastClaimedFreeRewardCount = value; }
    public int LastClaimedPaidRewardCount { get => _lastClaimedPaidRewardCount; set => _lastClaimedPaidRewardCount = value; }

    public void Init(bool isNewCreatedObject) { }

    public void Dispose() { }

    public void SetLevel(int newLevel) { }

    public void CleanUp() { }

    public int GetFreeClaimRewardPercent() => default;

    public int GetPaidClaimRewardPercent() => default;
}
