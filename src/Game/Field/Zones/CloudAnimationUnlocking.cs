namespace Qel.Vo;

/// <summary>Lets the cloud swell and fly off, and gives the things below it their colours back.</summary>
public sealed class CloudAnimationUnlocking : CloudAnimationBase
{
    internal const float Step = .1f, Billow = .6f, Flight = 1.6f;

    static readonly Vector3 _way = new(6, 1.5f, 0);

    internal SceneObject _root = null!;

    /// <summary>The cloud's place in the order of its zone, and the side to which it leaves.</summary>
    public sealed record AnimationArgs(int Index, bool IsRight, IReadOnlySet<Cell> CloudedZone, CampCloudsModule CampCloudsModule);

    public override void StartAnimation(object? animArg, bool isInstant)
    {
        var (cloud, args) = (CloudSceneObject, (AnimationArgs)animArg!);
        Tween.KillAll(_root);
        cloud.CloudRenderer.Alpha = 1;

        if (cloud.ActorStatic is { } thing)
        {
            thing.Object.Active = true;
            thing.SetColliderActive(true);
        }
        cloud.Rise(Chance.Between(0, Billow / 3));
        new Sequence(cloud)
            .Wait(Billow + args.Index * Step)
            .Call(() => cloud.Float(true))
            .Append(cloud.Swell())
            .Call(() => ShowLand(args))
            .Append(_root.MoveToWorld(Object.WorldPosition + (args.IsRight ? _way : -_way), Flight))
            .Join(cloud.FadeCloud(Flight / 4))
            .OnComplete(() => Object.Destroy());
    }

    void ShowLand(AnimationArgs args)
    {
        var cloud = CloudSceneObject;
        if (cloud.Tile != null) args.CampCloudsModule.UncloudFxPool.GetNext().Activate(cloud.Position, args.CloudedZone, args.CampCloudsModule);
        // A large thing stands on several cells, but must get its colours back only once.
        if (cloud.ActorStatic is { } thing && thing.TilePosition == cloud.Position) thing.GetActorComponent<ActorFadeIn>()?.ResetGrayscale();
    }
}
