namespace Qel.Vo.UI;

/// <summary>The state of the card with the level's chest. Its contents are drawn when the player leaves the window.</summary>
public sealed class RewardCardChestState : RewardCardState
{
    internal SceneObject _collectLabel = null!;

    public override void UpdateState()
    {
        if (Reward.ChestDropId == 0) return;
        Enable();
        _collectLabel.Active = true;
        RewardCard.SetCollected(true, null);
        RewardCard.SetUncancelable();
    }

    public override void ClaimReward()
    {
        var chest = (StaticSpawnerItemData)ActorDataCreator.GenerateStaticItemData(default, Reward.Static);
        chest.SpawnList = DropConfigStorage.Instance.GetAllDropWithEachChance(Reward.ChestDropId);
        PlayerProfile.Instance.CampModel.UnclaimedTrailerRewards.AddUnclaimed(chest);
        Tell();
    }
}
