namespace Qel.Vo.Quests;

/// <summary>Counts things or birds of a merge chain that appear on the field.</summary>
public sealed class QuestMergeChain : QuestBase
{
    int ChainId => QuestConfig.condition_value;

    public override void MakeActive() => CountEach<ActorSpawnEvent>(e => IsFieldReady && e.Actor.GetConfig()?.Merge_chain_id == ChainId);

    public override string GetQuestDescription(string hexColor) => Translate("[mission_merge_chain]", ActorsHelpers.GetChainTranslateKey(ChainId), Amount(hexColor));
}
