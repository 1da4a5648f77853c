namespace Qel.Vo.Quests;

/// <summary>Things that stand on dead land are merged.</summary>
public sealed class QuestMergeDeadTile : QuestBase
{
    public override void MakeActive()
    {
        var type = ThingTarget;
        CountEach<OnMergeDeadTile>(e => e.ID == (int)type);
    }

    public override string GetQuestDescription(string hexColor) => Translate("[mission_merge_on_dead_tile]", ThingTarget.GetObjectName()) + Level(ThingTarget);
}
