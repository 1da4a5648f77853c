namespace Engine;

/// <summary>Time that only advances with frames. Timers can be created on any thread, and fire on the main thread in the order in which they are due.</summary>
sealed class FrameTime(Func<double> seconds, Func<DateTimeOffset> now) : TimeProvider
{
    readonly Lock _lock = new();
    readonly List<Timer> _timers = [];

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;
    public override long GetTimestamp() => (long)(seconds() * TimeSpan.TicksPerSecond);
    public override DateTimeOffset GetUtcNow() => now();

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new Timer(this, () => callback(state));
        timer.Change(dueTime, period);
        return timer;
    }

    internal void Fire()
    {
        while (NextDue() is { } timer) Callbacks.Try(timer.Callback);
    }

    internal void Clear()
    {
        lock (_lock) _timers.Clear();
    }

    // A repeating timer is due again one period after it was due, so that delays do not add up.
    Timer? NextDue()
    {
        lock (_lock)
        {
            Timer? next = null;
            foreach (var timer in _timers) if (next == null || timer.Due < next.Due) next = timer;
            if (next == null || next.Due > seconds()) return null;
            if (next.Period > 0) next.Due += next.Period; else _timers.Remove(next);
            return next;
        }
    }

    sealed class Timer(FrameTime time, Action callback) : ITimer
    {
        internal Action Callback => callback;
        internal double Due { get; set; }
        internal double Period { get; private set; }

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            lock (time._lock)
            {
                time._timers.Remove(this);
                Period = Math.Max(0, period.TotalSeconds);
                if (dueTime < TimeSpan.Zero) return true;
                Due = time.GetTimestamp() / (double)TimeSpan.TicksPerSecond + dueTime.TotalSeconds;
                time._timers.Add(this);
                return true;
            }
        }

        public void Dispose()
        {
            lock (time._lock) time._timers.Remove(this);
        }

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }
}
