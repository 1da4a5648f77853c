namespace Qel.Vo;

/// <summary>Lets a fountain appear, and then run.</summary>
public sealed class FountainAnimation : Component, IActorComponentInitable
{
    internal Puppet _animation = null!;
    internal string _idleAnimationName = "idle";
    internal bool _isAutoStart = true;
    internal ActorStaticType prevActor;

    public Actor? Target { get; private set; }

    public void InitActor(Actor actor) => Target = actor;

    protected override void OnStarted() => Begin().Forget();

    async Task Begin()
    {
        // Once it has grown out of this one, it runs already.
        if (prevActor.Equals(Target?.Data?.CurType))
        {
            _isAutoStart = false;
            await PlayIdle();
            return;
        }
        if (_isAutoStart)
        {
            await PlayIdle();
            return;
        }
        await AsyncTaskHelper.WaitForSkeletonLoad(_animation);
        if (_animation.IsAlive()) _animation.Completed += _ => PlayIdle().Forget();
    }

    async Task PlayIdle()
    {
        await AsyncTaskHelper.WaitForSkeletonLoad(_animation);
        if (_animation.IsAlive() && _animation.Playing() != _idleAnimationName) _animation.Play(_idleAnimationName, loop: true);
    }
}
