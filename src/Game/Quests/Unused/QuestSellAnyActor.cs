namespace Qel.Vo.Quests;

/// <summary>Counts sold things of any type. Currently unused.</summary>
public sealed class QuestSellAnyActor : QuestBase
{
    public override void MakeActive() => CountEach<OnActorSold>(_ => true);

    public override string GetQuestDescription(string hexColor) => Translate("[mission_sell_any]", Amount(hexColor));
}
