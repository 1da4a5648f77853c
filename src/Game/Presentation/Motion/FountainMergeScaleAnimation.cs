namespace Qel.Vo;

/// <summary>The wetter bounce of a new fountain.</summary>
public sealed class FountainMergeScaleAnimation : BaseScaleAnimationComponent
{
    public override void RunAnimation(Action? onFinish = null) => Animate(ActorAnimationStorage.FountainMergeResultBounce, onFinish);
}
