namespace Qel.Vo.UI;

/// <summary>Gives a bonus that lasts for some time.</summary>
public abstract class RewardDropBonusBase : IRewardDrop
{
    /// <summary>The bonus that was given last.</summary>
    protected UserBonusConfig? BonusConfig { get; private set; }

    public virtual bool IsValid(RewardDropParam dropParam) => dropParam.DropConfig is { Event_type: GlobalEnums.EventType.user_bonus };

    public virtual void ProcessDrop(RewardDropParam dropParam)
    {
        var id = dropParam.DropConfig!.Object_id;
        BonusConfig = UserBonusConfigStorage.Instance.GetBonus(id) ?? throw new KeyNotFoundException($"Bonus {id} not found");
    }
}
