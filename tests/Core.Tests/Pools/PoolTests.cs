namespace Core.Tests.Pools;

public sealed class PoolTests : IDisposable
{
    readonly SceneObject _place = new();
    readonly HeadlessHost _game;

    public PoolTests() => _game = new(() => _place);

    public void Dispose() => _game.Dispose();

    sealed class Card : Component, IPoolInitable
    {
        internal int Inits;

        void IPoolInitable.InitPoolElement() => Inits++;
    }

    sealed class Context : IPoolReturnCallback
    {
        internal int Returns;

        public void OnReturnToPool() => Returns++;
    }

    /// <summary>The places of the shown elements in the list.</summary>
    static string Shown(UIListPool<Card> pool) => string.Concat(pool.Pool.Select((card, i) => card.Object.Active ? $"{i}" : "-"));

    [Fact]
    public void A_list_shows_what_is_asked_for_and_hides_the_rest()
    {
        var pool = new UIListPool<Card>(() => new Card(), _place, 6);
        for (var i = 0; i < 5; i++) pool.GetNext();
        pool.DeactNonActive();
        Assert.Equal("01234-", Shown(pool));

        var first = pool.GetNext();
        Assert.Same(pool.Pool[0], first);
        Assert.Equal(1, first.Inits);
        pool.GetNext();
        pool.GetNext();
        pool.DeactNonActive();
        Assert.Equal("012---", Shown(pool));
        Assert.Equal(pool.Pool[..3], pool.ActiveElements());

        pool.DeactiveAll();
        Assert.Equal("------", Shown(pool));
    }

    [Theory]
    [InlineData(0, 9, 12)]
    [InlineData(5, 9, 12)]
    [InlineData(5, 5, 5)]
    public void A_list_grows_by_a_third_more_than_is_needed(int before, int asked, int after)
    {
        var pool = new UIListPool<Card>(() => new Card(), _place, before);
        pool.CheckSize(asked);
        Assert.Equal(after, pool.Length);
    }

    [Fact]
    public void Another_element_takes_the_place_of_a_destroyed_one()
    {
        var pool = new UIListPool<Card>(() => new Card(), _place, 3);
        for (var i = 0; i < 3; i++) pool.GetNext();
        pool.DeactNonActive();
        var lost = pool.Pool[1];
        lost.Object.Destroy();
        _game.Run();
        Assert.Equal([pool.Pool[0], pool.Pool[2]], pool.ActiveElements());

        pool.GetNext();
        var fresh = pool.GetNext();
        Assert.NotSame(lost, fresh);
        Assert.Equal(pool.Pool.Select(card => card.Object), _place.Children.ToArray());
        pool.DeactNonActive();
        Assert.Equal("01-", Shown(pool));
    }

    [Fact]
    public void A_stack_hands_out_sleepers_and_takes_them_back()
    {
        var pool = new SceneObjectStackPool<Card>(() => new Card(), _place);
        var card = pool.GetNext();
        Assert.True(card.Object.IsAwake);
        Assert.Equal(new(0, 100000, 0), card.Object.WorldPosition);
        Assert.Single(_place.Children.ToArray());

        var elsewhere = new SceneObject();
        Scene.AllOpen[0].Root.Add(elsewhere);
        card.Object.MoveUnder(elsewhere);
        pool.Return(card);
        pool.Return(card);
        pool.Return(new Card());
        Assert.False(card.Object.IsAwake);
        Assert.Same(_place, card.Object.Parent);
        Assert.Equal([card], pool.Pool);
        Assert.Same(card, pool.GetNext());
    }

    [Fact]
    public void A_stack_never_hands_out_what_was_destroyed()
    {
        var pool = new SceneObjectPool(() => new Card(), _place);
        SceneObject lost = pool.GetNext(), kept = pool.GetNext(), outside = pool.GetNext();
        pool.Return(kept);
        pool.Return(lost);
        lost.Destroy();
        outside.Destroy();
        _game.Run();
        pool.ReturnAll();
        Assert.Same(kept, pool.GetNext());
        Assert.True(pool.GetNext().IsAwake);
        Assert.Equal(2, pool.ActiveObjects.Count);
    }

    [Fact]
    public void A_plain_object_comes_back_once()
    {
        var pool = new SimpleStackPool<Context>();
        var (one, other) = (pool.GetNext(), pool.GetNext());
        pool.Return(one);
        pool.Return(one);
        Assert.Equal(1, one.Returns);
        Assert.Same(one, pool.GetNext());
        Assert.NotSame(one, pool.GetNext());
        pool.ReturnAll();
        Assert.False(pool.HaveNotInPool);
        Assert.Equal((2, 1), (one.Returns, other.Returns));
    }
}
