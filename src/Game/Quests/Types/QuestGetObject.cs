namespace Qel.Vo.Quests;

/// <summary>Counts things that appear on the field, by merging or in another way.</summary>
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
