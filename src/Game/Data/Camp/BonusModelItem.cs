namespace Qel.Vo.Data;

[Serializable]
public sealed class BonusModelItem
{
    const int Never = int.MaxValue - 1;

    int _bonusId;
    int _startTimestamp;
    int _endTimestamp;

    public BonusModelItem() { }

    public BonusModelItem(int bonusId, int startTimestamp, int lifetime)
    {
        (_bonusId, _startTimestamp, _endTimestamp) = (bonusId, startTimestamp, startTimestamp);
        Extend(lifetime);
    }

    public int BonusId => _bonusId;
    public int StartTimestamp => _startTimestamp;
    public int EndTimestamp => _endTimestamp;
    public UserBonusConfig? Config => UserBonusConfigStorage.Instance.GetBonus(_bonusId);

    /// <summary>A negative lifetime makes the bonus permanent, whatever is added later.</summary>
    public void Extend(int lifetime) => _endTimestamp = lifetime < 0 ? Never : (int)Math.Min((long)_endTimestamp + lifetime, Never);
}
