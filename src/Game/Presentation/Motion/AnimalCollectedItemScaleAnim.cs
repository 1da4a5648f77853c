namespace Qel.Vo;

/// <summary>When a bird has picked it up.</summary>
public sealed class AnimalCollectedItemScaleAnim : BaseScaleAnimationComponent
{
    public override void RunAnimation(Action? onFinish = null) => Animate(ActorAnimationStorage.CollectedWaterBounce, onFinish);
}
