namespace Qel.Vo.Async;

/// <summary>Things of the game that a task can wait for.</summary>
public static class AsyncTaskHelper
{
    /// <summary>The next event of this class, or the next that fits. What follows runs before the raise returns.</summary>
    public static Task<T> WaitForEvent<T>(Func<T, bool>? predicat = null) where T : EventBase => new WaitForEventFromBusTask<T>(predicat).Task;

    /// <summary>Until it has a picture, or is gone.</summary>
    public static async Task WaitForSpriteLoad(Figure? renderer) => await Wait.Until(() => !renderer.IsAlive() || renderer.Sprite.Name != null);

    /// <summary>Until it can play, or is gone.</summary>
    public static async Task WaitForSkeletonLoad(Puppet? animation) => await Wait.Until(() => !animation.IsAlive() || animation.Sprite.Name != null);

    public sealed class WaitForEventFromBusTask<T> : TaskCompletionSource<T> where T : EventBase
    {
        GameEventObserver<T>? _observer;

        // Written in place, so that a task which waits again and again gets each event once.
        public WaitForEventFromBusTask(Func<T, bool>? predicat = null) => _observer = new(e =>
        {
            if (predicat?.Invoke(e) == false) return;
            _observer!.Unsubscribe();
            _observer = null;
            SetResult(e);
        });
    }
}
