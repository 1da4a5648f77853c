namespace Qel.Vo.UI;

/// <summary>Counts the changes of the player's coins. Currently unused.</summary>
public sealed class QuestGainCoins : QuestBase
{
    public override void MakeActive() => CountEach<ResourceUpdateEvent>(e => e.Type == ResourceType.Coin);

    public override string GetQuestDescription(string hexColor) => Translate("[mission_gain_coins]", Amount(hexColor));
}
