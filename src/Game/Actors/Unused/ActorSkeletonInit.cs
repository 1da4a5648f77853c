namespace Qel.Vo;

/// <summary>Gives an object a puppet that is not that of its type.</summary>
public sealed class ActorSkeletonInit : Component, IActorComponentInitable
{
    public required Puppet _skeletonAnimation { get; init; }
    public required Sprite _skeletonAsset { get; init; }

    public void InitActor(Actor actor) => _skeletonAnimation.Sprite = _skeletonAsset;
}
