namespace Qel.Vo.UI;

public sealed class RewardDropBonusSimple : RewardDropBonusBase
{
    public override void ProcessDrop(RewardDropParam dropParam)
    {
        base.ProcessDrop(dropParam);
        PlayerProfile.Instance.BonusModel.AddBonus(BonusConfig!);
    }
}
