namespace Qel.Vo.Quests;

/// <summary>Counts things of a type that are merged on dry land.</summary>
public sealed class QuestMergeDryTile : QuestBase
{
    public override void MakeActive()
    {
        var type = ThingTarget;
        CountEach<OnMergeDryTile>(e => e.ID == (int)type);
    }

    public override string GetQuestDescription(string hexColor) => Translate("[mission_merge_on_dry_tile]", ThingTarget.GetObjectName()) + Level(ThingTarget);
}
