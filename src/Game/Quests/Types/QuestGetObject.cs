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

    // Only goals of levels count things that were there before. Other quests then ask for more.
    public override string GetQuestDescription(string hexColor) =>
        Translate(!QuestConfig.is_win_condition && ThingsOnField() > CurProgress ? "[mission_merge_object_more]" : "[mission_merge_object]", Amount(hexColor), ThingTarget.GetObjectName(), " ") + Level(ThingTarget);
}
