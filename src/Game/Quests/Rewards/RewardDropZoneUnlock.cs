namespace Qel.Vo;

/// <summary>Opens a zone of the camp that is sold for money.</summary>
public sealed class RewardDropZoneUnlock : IRewardDrop
{
    const string ZoneParam = "prime_zone_id";
    const float FocusSeconds = .5f;

    [Inject] internal CameraBehaviour _cameraBehaviour = null!;

    public void ProcessDrop(RewardDropParam dropParam)
    {
        int zone = dropParam.ShopConfig!.Params.GetParam(ZoneParam);
        if (!GameLevelManager.IsCamp())
        {
            PlayerProfile.Instance.CampModel.UnlockZone(zone);
            return;
        }
        if (CampCloudsModule.Instance?.GetGroup(zone) is not { } land) return;
        land.ApplyTransition<CloudGroupTransitToOpened>();
        _cameraBehaviour.FocusAtPosition(land.GroupCenterPosition, FocusSeconds, 0);
    }

    public bool IsValid(RewardDropParam dropParam) => dropParam.ShopConfig?.Params.HaveParam(ZoneParam) == true;
}
