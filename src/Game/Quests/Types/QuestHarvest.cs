namespace Qel.Vo.Quests;

/// <summary>Counts how often birds harvest a thing.</summary>
public sealed class QuestHarvest : QuestBase
{
    public override void MakeActive()
    {
        var type = ThingTarget;
        CountEach<HarvestEvent>(e => e.State == HarvestEvent.HarvestState.Completed && e.HarvestedActor.Data!.IsCurType(type));
    }

    public override string GetQuestDescription(string hexColor) => Translate("[mission_harvest]", ThingTarget.GetObjectName(), Amount(hexColor));
}
