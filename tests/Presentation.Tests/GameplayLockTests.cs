using static Qel.Vo.GameLock;

namespace Presentation.Tests;

public sealed class GameplayLockTests : IDisposable
{
    readonly List<(GameLock, bool)> _heard = [];

    public GameplayLockTests()
    {
        GameplayLockController.Dispose();
        this.On<GameLockUpdateEvent>(e => _heard.Add((e.GameLockToUpdate, e.IsLocked)));
    }

    public void Dispose()
    {
        EventObserversDisposer.ClearEventObservers(this);
        GameplayLockController.Dispose();
    }

    [Fact]
    public void A_lock_that_two_hold_ends_with_the_second()
    {
        var process = new Process();
        GameplayLockController.RegisterLockableProcess(AnimationOnField, process);
        GameplayLockController.RegisterLockableProcess(AnimationOnField, process);
        GameplayLockController.ActivateLock(AnimationOnField);
        GameplayLockController.ActivateLock(AnimationOnField);
        GameplayLockController.RemoveLock(AnimationOnField);
        Assert.True(GameplayLockController.IsLocked(AnimationOnField));
        Assert.False(GameplayLockController.IsLocked(GameLock.Gameplay));
        GameplayLockController.RemoveLock(AnimationOnField);
        Assert.False(GameplayLockController.IsLocked(AnimationOnField));
        Assert.Equal([true, true, true, false], process.Calls);
        Assert.Equal([(AnimationOnField, true), (AnimationOnField, true), (AnimationOnField, false), (AnimationOnField, false)], _heard);
    }

    [Fact]
    public void A_new_place_begins_unlocked_and_tells_nobody()
    {
        var process = new Process();
        GameplayLockController.ActivateLock(GameLock.Gameplay);
        GameplayLockController.RegisterLockableProcess(GameLock.Gameplay, process);
        GameplayLockController.Dispose();
        Assert.False(GameplayLockController.IsLocked(GameLock.Gameplay));
        GameplayLockController.ActivateLock(GameLock.Gameplay);
        Assert.Empty(process.Calls);
        Assert.Equal(2, _heard.Count);
    }

    sealed class Process : IGameplayLockableProcess
    {
        internal List<bool> Calls { get; } = [];

        public void SetLock(bool isLocked) => Calls.Add(isLocked);
    }
}
