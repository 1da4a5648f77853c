using Engine;

namespace Bench;

/// <summary>Lets worker threads run only while the game waits for them, once a frame. Then the same seed gives nearly the same game, however busy the machine is.</summary>
static class WorkersTurn
{
    const int Patience = 1000;

    static readonly SemaphoreSlim _workers = new(0), _game = new(0);
    static bool _isHeld;

    /// <summary>Call it after each start of the game, in a process with a single processor.</summary>
    internal static void Begin()
    {
        if (!_isHeld)
        {
            if (!ThreadPool.SetMaxThreads(1, 1)) throw new InvalidOperationException("Workers take turns only on a single processor.");
            Queue(() => Hold(Patience));
            _isHeld = true;
        }
        Give();
    }

    static void Give()
    {
        _workers.Release();
        while (!_game.Wait(Patience)) MainThread.Step();
        MainThread.Post(Give);
    }

    // Keeps the only worker thread until its turn, and then queues behind all other work. When the game needs several workers to go on, only the first has to be patient.
    static void Hold(int patience)
    {
        var isTurn = _workers.Wait(patience);
        Queue(() =>
        {
            if (isTurn) _game.Release();
            Hold(isTurn ? Patience : 1);
        });
    }

    static void Queue(Action work) => ThreadPool.UnsafeQueueUserWorkItem(_ => work(), null);
}
