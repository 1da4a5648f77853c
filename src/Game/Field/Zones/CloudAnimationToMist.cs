namespace Qel.Vo;

/// <summary>Lets the cloud rise and fade out. Mist remains, through which the land is seen in grey.</summary>
public sealed class CloudAnimationToMist : CloudAnimationBase
{
    const float MoveCloudDuration = .3f, FadeCloudDuration = .3f, FadeMistDuration = .3f, MoveCloudMaxDelay = 1;

    static readonly Vector3 _rise = new(0, 1, 0);

    internal Vector3 _originCloudPosition;
    Sequence? _sequence;

    public override void StartAnimation(object? animArg, bool isInstant)
    {
        var cloud = CloudSceneObject;
        cloud.CloudRenderer.Alpha = 1;
        if (cloud.IsMisted) return;
        if (isInstant)
        {
            EndTransform();
            return;
        }

        _sequence?.Kill();
        ShowLand(withFade: true);
        var mist = cloud.ShowMist();
        mist.Alpha = 0;
        _sequence = new Sequence(this)
            .Wait(Chance.Between(0, MoveCloudMaxDelay))
            .Call(() => cloud.Float(true))
            .Append(cloud.FadeCloud(FadeCloudDuration))
            .Join(cloud.CloudRenderer.MoveTo(_originCloudPosition + _rise, MoveCloudDuration))
            .Join(mist.FadeTo(1, FadeMistDuration))
            .OnComplete(() =>
            {
                cloud.CloudRenderer.Object.Active = false;
                cloud.Float(false);
            });
    }

    /// <summary>Shows the final state at once.</summary>
    public void EndTransform()
    {
        ShowLand(withFade: false);
        CloudSceneObject.ShowMist().Alpha = 1;
        CloudSceneObject.CloudRenderer.Object.Active = false;
    }

    void ShowLand(bool withFade)
    {
        if (CloudSceneObject.ActorStatic is { } thing)
        {
            thing.Object.Active = true;
            // A large thing stands on several cells, but must turn grey only once.
            if (thing.TilePosition == CloudSceneObject.Position) thing.GetActorComponent<ActorFadeIn>()?.SetGrayscale(withFade);
        }
        if (CloudSceneObject.Tile is { } tile) tile.Object.Active = true;
    }
}
