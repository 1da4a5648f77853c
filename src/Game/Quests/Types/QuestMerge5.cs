namespace Qel.Vo.Quests;

/// <summary>Counts merges of five things of a type.</summary>
public sealed class QuestMerge5 : QuestBase
{
    public override void MakeActive()
    {
        var type = ThingTarget;
        CountEach<OnMerge5ActorsEvent>(e => e.ActorStaticType == type);
    }

    public override string GetQuestDescription(string hexColor) => Translate("[mission_merge_5]", ThingTarget.GetObjectName(), Amount(hexColor));
}
