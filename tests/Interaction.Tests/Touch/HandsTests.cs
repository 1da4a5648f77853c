namespace Interaction.Tests.Touch;

/// <summary>Random drags and taps while birds are at work.</summary>
public sealed class HandsTests
{
    [Theory]
    [InlineData(GameLevelManager.CampLevelID)]
    [InlineData(14)]
    public void Whatever_hands_do_nothing_is_lost_or_stuck(int level)
    {
        using var game = new PlayedGame(() => new FieldHost(level));
        // The level would stop when it is won or lost.
        if (Scene.AllOpen[0].Container.Get<QuestModuleBase>() is LevelQuestModule goals) goals.Dispose();
        using var ledger = new FieldLedger();
        var hands = new RandomHands(game, seed: 3);
        hands.Restock();
        hands.Play(400);
        hands.Rest();
        Assert.Empty(ledger.Faults());
        Assert.True(game.Host.RunUntil(() => !ledger.Stuck().Any()), string.Join('\n', ledger.Stuck()));

        Assert.Empty(FieldLedger.ChangedByRestart(game));
        Assert.Empty(game.Errors);
    }
}
