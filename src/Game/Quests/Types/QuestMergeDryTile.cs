namespace Qel.Vo.Quests;

/// <summary>Things that stand on land that is still closed are merged.</summary>
public sealed class QuestMergeDryTile : QuestBase
{
    public override void MakeActive()
    {
        var type = ThingTarget;
        CountEach<OnMergeDryTile>(e => e.ID == (int)type);
    }

    public override string GetQuestDescription(string hexColor) => Translate("[mission_merge_on_dead_tile]", ThingTarget.GetObjectName()) + Level(ThingTarget);
}
