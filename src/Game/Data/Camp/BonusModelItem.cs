namespace Qel.Vo.Data;

[Serializable]
public sealed class BonusModelItem
{
    int _bonusId;
    int _startTimestamp;
    int _endTimestamp;

    public int BonusId => _bonusId;
    public int StartTimestamp => _startTimestamp;
    public int EndTimestamp => _endTimestamp;
    public UserBonusConfig? Config => UserBonusConfigStorage.Instance.GetBonus(_bonusId);
}
