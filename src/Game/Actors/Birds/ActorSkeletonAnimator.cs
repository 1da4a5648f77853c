namespace Qel.Vo;

/// <summary>Shows and animates the puppet for the type of a moving actor.</summary>
public sealed class ActorSkeletonAnimator : BaseSkeletonAnimator, IActorComponentInitable
{
    internal string _idleAnimation = "idle", _movingAnimation = "walk", _fatigueAnimation = "sleepy";
    Task? _waitTask;

    public string IdleAnimation => _idleAnimation;
    public string MovingAnimation => _movingAnimation;
    public string FatigueAnimation => _fatigueAnimation;

    public void InitActor(Actor actor)
    {
        if (ActorsStorage.Instance.GetStorageData(actor.Data!.CurType) is ActorDynamicStorageData look) look.SkeletonAssetData?.SetSkeletonAsset(_animation);
    }

    /// <summary>While the puppet is loading, only the first requested animation is kept.</summary>
    public override void PlayAnimation(string animation, bool loop, Action? onComplete = null)
    {
        if (_waitTask != null) return;
        if (_animation.Sprite.Name != null) Play(animation, loop, onComplete);
        else PlayLater(animation, loop, onComplete).Forget();
    }

    public void ResetAnimation() => _animation.Sprite = default;

    async Task PlayLater(string animation, bool loop, Action? onComplete)
    {
        _waitTask = AsyncTaskHelper.WaitForSkeletonLoad(_animation);
        await _waitTask;
        _waitTask = null;
        if (_animation.IsAlive()) Play(animation, loop, onComplete);
    }

    void Play(string animation, bool loop, Action? onComplete)
    {
        _animation.Play(animation, loop);
        if (onComplete == null) return;
        _animation.Completed += Once;

        void Once(string completed)
        {
            _animation.Completed -= Once;
            if (completed == animation) onComplete();
        }
    }
}
