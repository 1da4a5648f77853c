namespace Qel.Vo.Quests;

/// <summary>Counts merged things of a type. Three things count as one.</summary>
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
