namespace Qel.Vo;

/// <summary>Sets a puppet that differs from the one of the actor's type.</summary>
public sealed class ActorSkeletonInit : Component, IActorComponentInitable
{
    public required Puppet _skeletonAnimation { get; init; }
    public required Sprite _skeletonAsset { get; init; }

    public void InitActor(Actor actor) => _skeletonAnimation.Sprite = _skeletonAsset;
}
