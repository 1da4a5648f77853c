namespace Qel.Vo.Quests;

/// <summary>Counts how often birds harvest anything.</summary>
public sealed class QuestHarvestChainAny : QuestBase
{
    public override void MakeActive() => CountEach<HarvestEvent>(e => e.State == HarvestEvent.HarvestState.Completed);

    public override string GetQuestDescription(string hexColor) => Translate("[mission_harvest_any_chain]", Amount(hexColor));
}
