namespace Qel.Vo.UI;

/// <summary>The state of a free card.</summary>
public sealed class RewardCardCollectState : RewardCardState
{
    internal SceneObject _collectButton = null!;

    public override void Disable()
    {
        base.Disable();
        _collectButton.Active = false;
    }

    public override void UpdateState()
    {
        if (Reward.Price != 0 || Reward.ChestDropId != 0) return;
        Enable();
        _collectButton.Active = true;
        RewardCard.SetCollected(true, null);
        RewardCard.SetUncancelable();
    }
}
