namespace Qel.Vo;

/// <summary>The bounce of a new thing.</summary>
public sealed class ActorSpawnScaleAnimation : BaseScaleAnimationComponent
{
    public override void RunAnimation(Action? onFinish = null) => Animate(ActorAnimationStorage.SpawnBounce, onFinish);
}
