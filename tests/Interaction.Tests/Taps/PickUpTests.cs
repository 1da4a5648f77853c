using static Qel.Vo.ActorStaticType;

namespace Interaction.Tests.Taps;

public sealed class PickUpTests() : TapTest(1, ".....", ".....", ".....")
{
    /// <summary>The sum of all coins in the purse, in heaps and in bubbles.</summary>
    static int AllCoins => Purse[ResourceType.Coin]
        + Layer.StaticActors.Select(actor => actor.Data).Concat(Bubbles.SelectMany(bubble => bubble.Actors)).OfType<StaticExtraResourceItemData>().Sum(pile => pile.Count);

    [Fact]
    public void Nothing_is_lost_when_the_purse_is_nearly_full_and_the_field_too()
    {
        var earned = new List<int>();
        this.On<AnalyticEarnVirtualCurrency>(e => earned.Add(e.Value));
        var cap = Purse.GetResourceMaxValue(ResourceType.Coin);
        Purse[ResourceType.Coin] = cap - 2;
        var (roll, second) = (Put(Coin_4, 0, 0), Put(Coin_4, 1, 0));
        Crowd(0);
        var worth = ((StaticActorConfig)roll.GetConfig()!).Activation_1;

        roll.OnTapAction();
        Assert.Equal((cap, 2), (Purse[ResourceType.Coin], Assert.Single(earned)));
        Assert.Equal(cap - 2 + worth, AllCoins);
        second.OnTapAction();
        Assert.True(second.IsAlive());

        // The remaining coins come out where the others lay, and can be taken when there is room in the purse.
        foreach (var bubble in Layer.DynamicActors.ToList()) bubble.OnTapAction();
        Game.Run(1);
        Assert.Empty(Bubbles);
        var pile = Layer.StaticActors.Single(actor => actor.Data is StaticExtraResourceItemData);
        Purse[ResourceType.Coin] = cap - 1;
        pile.OnTapAction();
        Assert.Equal(cap - 3 + worth, AllCoins);
        Assert.Equal((cap, 1), (Purse[ResourceType.Coin], earned[^1]));
        Assert.Empty(Game.Errors);
        EventObserversDisposer.ClearEventObservers(this);
    }
}
