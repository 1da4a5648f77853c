namespace Qel.Vo;

/// <summary>The bounce of a thing that a bird has picked up.</summary>
public sealed class AnimalCollectedItemScaleAnim : BaseScaleAnimationComponent
{
    public override void RunAnimation(Action? onFinish = null) => Animate(ActorAnimationStorage.CollectedWaterBounce, onFinish);
}
