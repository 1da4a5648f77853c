/*
 * Plays a bounce when the actor is pressed, listening only while the component is enabled. A press
 * within 0.1 seconds of the last bounce only puts the scale back.
 */
namespace Qel.Vo;

/// <summary>The bounce of things that are tapped in quick succession. Every press counts.</summary>
public sealed class ActorTapScaleAnimationNoCooldown : BaseScaleAnimationComponent
{
    const double Shortest = .1;

    float _startScale;
    double _lastReaction;

    public override void RunAnimation(Action? onFinish = null)
    {
        // Restores the recorded scale first, so that a press during a bounce does not start the
        // next one from a half-grown size.
        Object.Scale = new(_startScale);
        if (Clock.Seconds - _lastReaction <= Shortest) return;
        _lastReaction = Clock.Seconds;
        Animate(ActorAnimationStorage.TileActorTapBounce, null);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _startScale = Object.Scale.X;
        if (_actor != null) _actor.PointerDown += RunAnimation;
    }

    protected override void OnDisabled()
    {
        if (_actor != null) _actor.PointerDown -= RunAnimation;
        base.OnDisabled();
    }
}
