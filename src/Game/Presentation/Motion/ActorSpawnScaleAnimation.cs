namespace Qel.Vo;

/// <summary>When a new thing has arrived.</summary>
public sealed class ActorSpawnScaleAnimation : BaseScaleAnimationComponent
{
    public override void RunAnimation(Action? onFinish = null) => Animate(ActorAnimationStorage.SpawnBounce, onFinish);
}
