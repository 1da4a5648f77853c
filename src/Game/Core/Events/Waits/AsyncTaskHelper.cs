namespace Qel.Vo.Async;

/// <summary>Game events and states that a task can await.</summary>
public static class AsyncTaskHelper
{
    /// <summary>Completes with the next event of this class that passes the condition. The awaiting code continues before the event's Invoke returns.</summary>
    public static Task<T> WaitForEvent<T>(Func<T, bool>? predicat = null) where T : EventBase => new WaitForEventFromBusTask<T>(predicat).Task;

    /// <summary>Waits until the figure has a picture or has been destroyed.</summary>
    public static async Task WaitForSpriteLoad(Figure? renderer) => await Wait.Until(() => !renderer.IsAlive() || renderer.Sprite.Name != null);

    /// <summary>Waits until the puppet can play or has been destroyed.</summary>
    public static async Task WaitForSkeletonLoad(Puppet? animation) => await Wait.Until(() => !animation.IsAlive() || animation.Sprite.Name != null);

    public sealed class WaitForEventFromBusTask<T> : TaskCompletionSource<T> where T : EventBase
    {
        GameEventObserver<T>? _observer;

        // Must be a lambda. ObserverWalk compares its method and owner, so that a task that waits again receives each event only once.
        public WaitForEventFromBusTask(Func<T, bool>? predicat = null) => _observer = new(e =>
        {
            if (predicat?.Invoke(e) == false) return;
            _observer!.Unsubscribe();
            _observer = null;
            SetResult(e);
        });
    }
}
