namespace Qel.Vo;

/// <summary>Opens a zone for the player: its clouds leave one after the other and its tiles light up.</summary>
public sealed class CloudGroupTransitToOpened : ICloudGroupTransition
{
    public void TransitToState(CloudTilesGroup group)
    {
        GlobalEnums.OneShotSoundType.Uncloud.Play();
        HashSet<Cell> cells = [];
        foreach (var tile in group.CloudsTiles)
        {
            cells.Add(tile.position);
            if (tile.Locker.GetLock<TileGameplayLock>() is { } held) tile.Locker.RemoveLock(held);
            tile.SetClouded(false);
            new TileUncloudedEvent(tile).Invoke();
        }
        group.CelebrateOpening();
        PlayerProfile.Instance.CampModel.UnlockZone(group.GroupId);
        new ZoneOpenedEvent(group.GroupId).Invoke();

        var module = group.CampCloudsModule;
        // Clouds near the middle leave first.
        List<CloudSceneObject> clouds = [.. group.CloudsObjects];
        clouds.Sort((one, other) => FromMiddle(one).CompareTo(FromMiddle(other)));
        for (var i = 0; i < clouds.Count; i++)
            clouds[i].CloudAnimationUnlocking.StartAnimation(new CloudAnimationUnlocking.AnimationArgs(i, clouds[i].Position.X >= group.MidPos.X, cells, module), !module.IsConfigurated);
        module.OnZoneOpened();

        float FromMiddle(CloudSceneObject cloud) => Vector3.DistanceSquared(cloud.Object.WorldPosition, group.GroupCenterPosition);
    }
}
