namespace Qel.Vo;

/// <summary>The bounce of a pressed thing. Quickly repeated presses are ignored.</summary>
public sealed class ActorTapScaleAnimation : BaseScaleAnimationComponent
{
    double _lastReaction;

    public override void RunAnimation(Action? onFinish = null)
    {
        if (Clock.Seconds - _lastReaction <= ActorAnimationStorage.TapScaleReactionCooldown) return;
        _lastReaction = Clock.Seconds;
        Animate(ActorAnimationStorage.TileActorTapBounce, onFinish);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (_actor != null) _actor.PointerDown += RunAnimation;
    }

    protected override void OnDisabled()
    {
        if (_actor != null) _actor.PointerDown -= RunAnimation;
        base.OnDisabled();
    }
}
