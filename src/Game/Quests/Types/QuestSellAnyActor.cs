namespace Qel.Vo.Quests;

/// <summary>Things are sold, whatever they are. No table asks for it now.</summary>
public sealed class QuestSellAnyActor : QuestBase
{
    public override void MakeActive() => CountEach<OnActorSold>(_ => true);

    public override string GetQuestDescription(string hexColor) => Translate("[mission_sell_any]", Amount(hexColor));
}
