namespace Qel.Vo.Quests;

/// <summary>Counts how often birds harvest things of a merge chain.</summary>
public sealed class QuestHarvestChain : QuestBase
{
    int ChainId => QuestConfig.condition_value;

    public override void MakeActive() => CountEach<HarvestEvent>(e => e.State == HarvestEvent.HarvestState.Completed && e.HarvestedActor.GetConfig()?.Merge_chain_id == ChainId);

    public override string GetQuestDescription(string hexColor) => Translate("[mission_harvest_chain]", ActorsHelpers.GetChainTranslateKey(ChainId), Amount(hexColor));
}
