using Engine;
using Qel.Vo;

namespace Gallery.Pages;

/// <summary>Opens the camp zone by zone, each as soon as there are enough birds. --zone names the zone to begin with.</summary>
sealed class Zones : PlacePage
{
    protected override async Task Play(SceneObject guide)
    {
        var first = Number("WRENFIELD_ZONE", 0);
        while (Next() is { } next)
        {
            var isSkipped = first != 0 && next.GroupId != first;
            if (!isSkipped)
            {
                first = 0;
                Scene.First<CameraBehaviour>()!.FocusAtPosition(next.GroupCenterPosition, .6f, 0);
                await Wait.Seconds(2);
            }
            next.CampCloudsModule.BirdPointModel.BirdPoints = Math.Max(next.CampCloudsModule.BirdPointModel.BirdPoints, PointsFor(next));
            await Wait.Seconds(isSkipped ? 0 : 1.5f);
            next.UnlockAreaContainer!.OnOpenClick();
            await Wait.Seconds(isSkipped ? 0 : 2 + next.CloudsTiles.Count * .1f);
        }
    }

    static CloudTilesGroup? Next() =>
        CampCloudsModule.Instance!.GetAllInteractableGroups().Where(group => !group.IsPrimeGroup && !group.UnlockAreaContainer!.IsNeedActor).MinBy(PointsFor);

    static int PointsFor(CloudTilesGroup group) => Qel.Vo.Configs.ZonesConfigStorage.Instance.GetZone(group.GroupId)!.Animal_points;
}
