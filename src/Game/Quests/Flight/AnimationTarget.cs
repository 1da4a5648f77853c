namespace Qel.Vo.UI.RewardAnimation;

/// <summary>A target for flying rewards.</summary>
public abstract class AnimationTarget : Component
{
    /// <summary>The position on the screen, in pixels.</summary>
    public virtual Vector3 Position => Object.WorldPosition;

    /// <summary>The number of flights on their way to this target.</summary>
    internal int Flights { get; set; }

    /// <summary>Seconds that a flight continues after the arrival, for the target's animation.</summary>
    internal virtual float ArrivalSeconds => 0;

    /// <summary>Brings the target into view. Null when it needs no animation.</summary>
    public virtual Tween? AnimationShow() => null;

    public virtual Tween? AnimationHide() => null;

    /// <summary>The animation of the target when the first picture arrives.</summary>
    public virtual Tween? AnimationIn() => null;

    protected override void OnCreated() => AnimationTargets.RegisterAnimationTarget(this);

    protected override void OnDestroyed() => AnimationTargets.ReleaseAnimationTarget(this);
}
