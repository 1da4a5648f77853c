namespace Qel.Vo;

/// <summary>The bounce of a thing that is pulled into a merge.</summary>
public sealed class ActorMergeScaleAnimation : BaseScaleAnimationComponent
{
    public override void RunAnimation(Action? onFinish = null) => Animate(ActorAnimationStorage.MergeProcessBounce, onFinish);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (_actor != null) _actor.BeginMerge += RunAnimation;
        this.On<ActorStopAnimationEvent>(_ => StopAnimation());
    }

    protected override void OnDisabled()
    {
        if (_actor != null) _actor.BeginMerge -= RunAnimation;
        EventObserversDisposer.ClearEventObservers(this);
        base.OnDisabled();
    }
}
