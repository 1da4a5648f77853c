namespace Qel.Vo;

/// <summary>Animates a thing while all land under it is alive. On other land its picture stands still.</summary>
public sealed class ActorSkeletonAnimationPlayer : Component, IFrame
{
    ActorStatic? staticActor;

    public required Puppet _animation { internal get; init; }
    public required Figure _sprite { internal get; init; }

    public bool StayOnAliveTile() => staticActor!.StandsOnLivingLand();

    void IFrame.OnFrame()
    {
        if (staticActor is not { StaticData: not null }) return;
        var isStill = !StayOnAliveTile();
        if (_sprite.Object.Active == isStill) return;
        (_sprite.Object.Active, _animation.Object.Active) = (isStill, !isStill);
    }

    protected override void OnStarted() => staticActor ??= Object.Find<ActorStatic>();
}
