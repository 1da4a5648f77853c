namespace Qel.Vo.Quests;

/// <summary>Counts merges of five things of any type.</summary>
public sealed class QuestMergeAnyFiveActors : QuestBase
{
    public override void MakeActive() => CountEach<OnMerge5ActorsEvent>(_ => true);

    public override string GetQuestDescription(string hexColor) =>
        NeedProgress == 1 ? Translate("[mission_merge_any_five_once]") : Translate("[mission_merge_any_five_actors]", Amount(hexColor));
}
