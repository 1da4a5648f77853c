/*
 * Checks that Locker keeps one lock for each class and counts its holders. Each test gets a new
 * Locker, since xUnit makes a new object for each test.
 */
namespace Field.Tests.Grid;

public sealed class LockTests
{
    readonly Locker _locker = new();

    [Fact]
    public void A_tile_is_free_when_the_last_holder_lets_go()
    {
        var held = _locker.AddLock(new TileGameplayLock());
        // The second lock isn't stored: the first comes back with one more holder, so it must be
        // let go twice.
        Assert.Same(held, _locker.AddLock(new TileGameplayLock()));
        held.TryRemoveLocker();
        Assert.True(_locker.HaveLock<TileGameplayLock>());
        held.TryRemoveLocker();
        Assert.False(_locker.HaveAnyLock());
    }

    [Fact]
    public void Whoever_was_forced_off_frees_nobody_else()
    {
        var old = _locker.AddLock(new TileGameplayLock());
        old.AddLocker();
        // The lock is found by its class, not by the object given, and goes at once although two
        // hold it.
        _locker.RemoveLock(new TileGameplayLock());
        Assert.False(_locker.HaveAnyLock());
        var later = _locker.AddLock(new TileGameplayLock());
        // Three releases are more than the old lock had holders, and still the later lock must
        // stay.
        for (var i = 0; i < 3; i++) old.TryRemoveLocker();
        Assert.Same(later, _locker.GetLock<TileGameplayLock>());
    }

    [Fact]
    public void Locks_of_other_classes_stay()
    {
        _locker.AddLock(new MoveLock());
        _locker.AddLock(new TileGameplayLock()).TryRemoveLocker();
        Assert.True(_locker.HaveLock<MoveLock>());
        Assert.Null(_locker.GetLock<WaterDropLocker>());
    }
}
