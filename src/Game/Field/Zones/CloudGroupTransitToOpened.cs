namespace Qel.Vo;

/// <summary>Opens a zone for the player: its clouds leave one after the other and its tiles light up.</summary>
public sealed class CloudGroupTransitToOpened : ICloudGroupTransition
{
    public void TransitToState(CloudTilesGroup group)
    {
        GlobalEnums.OneShotSoundType.Uncloud.Play();
        foreach (var tile in group.CloudsTiles)
        {
            if (tile.Locker.GetLock<TileGameplayLock>() is { } held) tile.Locker.RemoveLock(held);
            tile.SetClouded(false);
            new TileUncloudedEvent(tile).Invoke();
        }
        group.CelebrateOpening();
        PlayerProfile.Instance.CampModel.UnlockZone(group.GroupId);
        new ZoneOpenedEvent(group.GroupId).Invoke();

        var module = group.CampCloudsModule;
        var cells = group.CloudsObjects.Select(cloud => cloud.Position).ToHashSet();
        // Clouds near the middle leave first.
        foreach (var (i, cloud) in group.CloudsObjects.OrderBy(cloud => Vector3.DistanceSquared(cloud.Object.WorldPosition, group.GroupCenterPosition)).Index())
            cloud.CloudAnimationUnlocking.StartAnimation(new CloudAnimationUnlocking.AnimationArgs(i, cloud.Position.X >= group.MidPos.X, cells, module), !module.IsConfigurated);
        module.OnZoneOpened();
    }
}
