namespace Qel.Vo.UI;

/// <summary>Gives one kind of reward. Call IsValid first.</summary>
public interface IRewardDrop
{
    void ProcessDrop(RewardDropParam dropParam);

    bool IsValid(RewardDropParam dropParam);
}
