namespace Qel.Vo.Quests;

/// <summary>Merges use a thing up, three at a time.</summary>
public sealed class QuestResource : QuestBase
{
    public override void MakeActive()
    {
        var type = ThingTarget;
        CountEach<OnMergeResourceAdded>(e => e.ID == (int)type);
    }

    public override string GetQuestDescription(string hexColor) =>
        Translate("[mission_use_in_merge]", Amount(hexColor), ThingTarget.GetObjectName()) + Level(ThingTarget);
}
