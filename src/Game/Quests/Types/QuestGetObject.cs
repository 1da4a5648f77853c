namespace Qel.Vo.Quests;

/// <summary>Things appear on the field, by merging or otherwise.</summary>
public class QuestGetObject : QuestBase
{
    public override void MakeActive()
    {
        var type = ThingTarget;
        CountEach<ActorSpawnEvent>(e => IsFieldReady && e.Actor.Data!.IsCurType(type));
    }

    public override void TryUpdateProgress() => CountGoalOnField();

    public override string GetQuestDescription(string hexColor) =>
        Translate("[mission_merge_object]", Amount(hexColor), ThingTarget.GetObjectName(), " ") + Level(ThingTarget);
}
