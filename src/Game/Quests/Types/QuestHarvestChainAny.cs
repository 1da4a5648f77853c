namespace Qel.Vo.Quests;

/// <summary>Birds finish their work, whatever it was.</summary>
public sealed class QuestHarvestChainAny : QuestBase
{
    public override void MakeActive() => CountEach<HarvestEvent>(e => e.State == HarvestEvent.HarvestState.Completed);

    public override string GetQuestDescription(string hexColor) => Translate("[mission_harvest_any_chain]", Amount(hexColor));
}
