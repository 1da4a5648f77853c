namespace Qel.Vo.Data;

[Serializable]
public sealed class BonusModel : IPlayerModel
{
    List<BonusModelItem> _userBonuses = [];

    public void Init(bool isNewCreatedObject) { }

    public void Dispose() { }

    public void AddBonus(UserBonusConfig bonusConfig) { }

    public bool HaveActiveBonus(BonusType bonusType) => GetBonusItem(bonusType) != null;

    public BonusModelItem? GetBonusItem(BonusType bonusType) => _userBonuses.Find(bonus => bonus.Config?.BonusType == bonusType);

    public void RemoveBonus(int id) { }
}
