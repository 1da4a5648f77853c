namespace Qel.Vo;

/// <summary>Base of the components that animate the puppet of an object.</summary>
public abstract class BaseSkeletonAnimator : Component
{
    internal Puppet _animation = null!;

    public void StopAnimation() => _animation.Clear();

    public abstract void PlayAnimation(string animation, bool loop, Action? onComplete = null);
}
