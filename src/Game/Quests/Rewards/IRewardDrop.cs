namespace Qel.Vo.UI;

/// <summary>Pays one kind of reward. Ask first whether it is the right one.</summary>
public interface IRewardDrop
{
    void ProcessDrop(RewardDropParam dropParam);

    bool IsValid(RewardDropParam dropParam);
}
