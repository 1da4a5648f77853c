namespace Game.Tests.Data;

public sealed class SaveListenerTests : IDisposable
{
    readonly Listener _listener = new();
    readonly HeadlessHost _game;
    bool _isBlocked;

    public SaveListenerTests()
    {
        _game = new(() => _listener.Object);
        _game.Run();
        _listener.SetPendingDelegate(() => _isBlocked || SaveBlockingTransaction.IsBlocking);
    }

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("unforced", "False")]
    [InlineData("unforced unforced unforced unforced", "False False")]
    [InlineData("unforced forced unforced", "False True")]
    [InlineData("blocked unforced unforced free", "False")]
    [InlineData("blocked unforced free forced", "True")]
    [InlineData("disabled forced enabled", "")]
    [InlineData("blocked forced disabled free", "")]
    public void Wishes_become_as_few_saves_as_they_can(string wishes, string saves)
    {
        foreach (var wish in wishes.Split(' '))
        {
            if (wish is "forced" or "unforced") _listener.StartSaveProcess(wish == "forced").Forget();
            else if (wish is "disabled" or "enabled") _listener.IsDisabled = wish == "disabled";
            else _isBlocked = wish == "blocked";
        }
        _game.Run(2);

        Assert.Equal(saves, string.Join(' ', _listener.Saves));
    }

    [Fact]
    public void Changes_in_quick_succession_share_a_save_a_second_later()
    {
        for (var i = 0; i < 10; i++)
        {
            _listener.SaveWithNextFrame();
            _game.Run(.05f);
        }

        Assert.Single(_listener.Saves);

        _game.Run(1);

        Assert.Equal(2, _listener.Saves.Count);
    }

    [Fact]
    public void A_failed_save_does_not_hold_up_the_next()
    {
        _listener.IsFailing = true;
        _listener.StartSaveProcess(true).Forget();
        _game.Run(1);
        _listener.IsFailing = false;
        _listener.StartSaveProcess(true).Forget();
        _game.Run(1);

        Assert.Equal([true], _listener.Saves);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_is_under_way_ends_and_is_saved_before_the_game_is_put_away_or_the_place_left(bool isPutAway)
    {
        var drop = new SaveBlockingTransaction();
        _listener.Run(End());
        if (isPutAway) _game.Pause(true);
        else
        {
            var left = _listener.SaveAndDisable();
            _game.WaitFor(() => left.IsCompleted);
            _listener.StartSaveProcess(true).Forget();
        }

        Assert.Equal([true], _listener.Saves);

        IEnumerator<Wait> End()
        {
            yield return Wait.Seconds(.5f);
            drop.Dispose();
        }
    }

    sealed class Listener : SaveListenerBase
    {
        internal List<bool> Saves { get; } = [];
        internal bool IsFailing { get; set; }

        protected override async Task SaveProcess(bool isForce)
        {
            await Engine.Wait.Seconds(.1f);
            if (IsFailing) throw new IOException("The disk is full.");
            Saves.Add(isForce);
        }
    }
}
