namespace Qel.Vo.UI;

/// <summary>Coins come or go. No table asks for it now.</summary>
public sealed class QuestGainCoins : QuestBase
{
    public override void MakeActive() => CountEach<ResourceUpdateEvent>(e => e.Type == ResourceType.Coin);

    public override string GetQuestDescription(string hexColor) => Translate("[mission_gain_coins]", Amount(hexColor));
}
