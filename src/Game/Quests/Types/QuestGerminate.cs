namespace Qel.Vo.Quests;

/// <summary>Counts things that have grown out of others.</summary>
public sealed class QuestGerminate : QuestBase
{
    public override void MakeActive()
    {
        var type = ThingTarget;
        CountEach<ActorGerminateEvent>(e => IsFieldReady && e.TransformedActor == type);
    }

    public override void TryUpdateProgress() => CountGoalOnField();

    public override string GetQuestDescription(string hexColor) =>
        Translate("[mission_germinate]", Amount(hexColor), ThingTarget.GetObjectName(), " ") + Level(ThingTarget);
}
