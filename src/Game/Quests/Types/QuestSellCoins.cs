namespace Qel.Vo.Quests;

/// <summary>Counts the coins earned by selling things of a type.</summary>
public sealed class QuestSellCoins : QuestBase
{
    public override void MakeActive()
    {
        var type = ThingTarget;
        Count<OnActorSold>(e => e.Actor.Data!.IsCurType(type) ? e.Price : 0);
    }

    public override string GetQuestDescription(string hexColor) => Translate("[mission_sell_coins]", ThingTarget.GetObjectName(), Amount(hexColor));
}
