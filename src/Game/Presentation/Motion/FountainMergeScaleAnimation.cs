namespace Qel.Vo;

/// <summary>The bounce of a fountain that comes from a merge.</summary>
public sealed class FountainMergeScaleAnimation : BaseScaleAnimationComponent
{
    public override void RunAnimation(Action? onFinish = null) => Animate(ActorAnimationStorage.FountainMergeResultBounce, onFinish);
}
