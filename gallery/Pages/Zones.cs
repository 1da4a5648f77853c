using Engine;
using Gaming.ClientUtilities;
using LocalServices.Cloud;
using Qel.Vo;

namespace Gallery.Pages;

/// <summary>The camp opens zone by zone, each as soon as its birds suffice. WRENFIELD_ZONE names the zone to begin with.</summary>
sealed class Zones : Page
{
    public override SceneObject Open()
    {
        HttpTransport.Answers = new CloudAnswers(Path.Combine(App.Folder, "gallery-zones"));
        return Words.Layers([new Settled(), new FieldHost(), new Guide()]);
    }

    sealed class Guide : Component
    {
        // The places that it leads to are scenes of their own.
        protected override void OnCreated() => Object.Survives = true;

        protected override void OnStarted() => Run(Lead());

        static IEnumerator<Wait> Lead()
        {
            yield return Wait.Until(() => FieldHost.IsPlayable);
            var first = int.TryParse(Environment.GetEnvironmentVariable("WRENFIELD_ZONE"), out var zone) ? zone : 0;
            while (Next() is { } next)
            {
                var isSkipped = first != 0 && next.GroupId != first;
                if (!isSkipped)
                {
                    first = 0;
                    Scene.First<CameraBehaviour>()!.FocusAtPosition(next.GroupCenterPosition, .6f, 0);
                    yield return Wait.Seconds(2);
                }
                next.CampCloudsModule.BirdPointModel.BirdPoints = Math.Max(next.CampCloudsModule.BirdPointModel.BirdPoints, PointsFor(next));
                yield return Wait.Seconds(isSkipped ? 0 : 1.5f);
                next.UnlockAreaContainer!.OnOpenClick();
                yield return Wait.Seconds(isSkipped ? 0 : 2 + next.CloudsTiles.Count * .1f);
            }
        }

        static CloudTilesGroup? Next() =>
            CampCloudsModule.Instance!.GetAllInteractableGroups().Where(group => !group.IsPrimeGroup && !group.UnlockAreaContainer!.IsNeedActor).MinBy(PointsFor);

        static int PointsFor(CloudTilesGroup group) => Qel.Vo.Configs.ZonesConfigStorage.Instance.GetZone(group.GroupId)!.Animal_points;
    }
}
