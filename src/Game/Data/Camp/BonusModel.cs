namespace Qel.Vo.Data;

/// <summary>Temporary bonuses of the player. Each type has at most one entry, which a further grant extends.</summary>
[Serializable]
public sealed class BonusModel : IPlayerModel
{
    List<BonusModelItem> _userBonuses = [];

    public void Init(bool isNewCreatedObject) => this.On<TimeTickEvent>(OnSecondTick);

    public void Dispose() => EventObserversDisposer.ClearEventObservers(this);

    public void OnSecondTick(TimeTickEvent tick) => RemoveEnded();

    public void AddBonus(UserBonusConfig bonusConfig)
    {
        // Remove ended bonuses first, because extending one would count from its old end.
        RemoveEnded();
        if (GetBonusItem(bonusConfig.BonusType) is { } held)
        {
            held.Extend(bonusConfig.Lifetime);
            return;
        }
        _userBonuses.Add(new(bonusConfig.ID, TimeController.Timestamp, bonusConfig.Lifetime));
        new BonusAddedEvent(bonusConfig.BonusType).Invoke();
    }

    public bool HaveActiveBonus(BonusType bonusType) => GetBonusItem(bonusType) != null;

    public BonusModelItem? GetBonusItem(BonusType bonusType) => _userBonuses.Find(bonus => bonus.Config?.BonusType == bonusType);

    public void RemoveBonus(int id) => _userBonuses.RemoveAll(bonus => bonus.BonusId == id);

    void RemoveEnded()
    {
        var now = TimeController.Timestamp;
        _userBonuses.RemoveAll(bonus => bonus.EndTimestamp <= now);
    }
}
