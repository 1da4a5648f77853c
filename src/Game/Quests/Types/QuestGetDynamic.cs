namespace Qel.Vo.Quests;

/// <summary>Counts birds that appear on the field.</summary>
public class QuestGetDynamic : QuestBase
{
    public override void MakeActive()
    {
        var type = BirdTarget;
        CountEach<ActorSpawnEvent>(e => IsFieldReady && e.Actor.Data!.IsCurType(type));
    }

    public override string GetQuestDescription(string hexColor) =>
        Translate("[mission_merge_animal]", Amount(hexColor), BirdTarget.GetObjectName(), " ") + Level(BirdTarget);
}
