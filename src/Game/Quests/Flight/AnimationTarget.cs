namespace Qel.Vo.UI.RewardAnimation;

/// <summary>Where rewards fly.</summary>
public abstract class AnimationTarget : Component
{
    /// <summary>In pixels of the screen.</summary>
    public virtual Vector3 Position => Object.WorldPosition;

    /// <summary>What is on its way here.</summary>
    internal int Flights { get; set; }

    /// <summary>So long a flight goes on after its arrival.</summary>
    internal virtual float ArrivalSeconds => 0;

    /// <summary>Brings it into view.</summary>
    public virtual Tween? AnimationShow() => null;

    public virtual Tween? AnimationHide() => null;

    /// <summary>What it does when the first thing arrives.</summary>
    public virtual Tween? AnimationIn() => null;

    protected override void OnCreated() => AnimationTargets.RegisterAnimationTarget(this);

    protected override void OnDestroyed() => AnimationTargets.ReleaseAnimationTarget(this);
}
