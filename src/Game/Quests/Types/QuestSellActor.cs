namespace Qel.Vo.Quests;

/// <summary>Counts sold things of a type.</summary>
public sealed class QuestSellActor : QuestBase
{
    public override void MakeActive()
    {
        var type = ThingTarget;
        CountEach<OnActorSold>(e => e.Actor.Data!.IsCurType(type));
    }

    public override string GetQuestDescription(string hexColor) => Translate("[mission_sell_actor]", ThingTarget.GetObjectName(), Amount(hexColor));
}
