namespace Qel.Vo.Quests;

/// <summary>Counts merges of any things.</summary>
public sealed class QuestMergeAny : QuestBase
{
    public override void MakeActive() => CountEach<OnMergeAnyActorsEvent>(_ => true);

    public override string GetQuestDescription(string hexColor) => Translate("[mission_merge_any_actors]", Amount(hexColor));
}
