namespace Qel.Vo.Quests;

/// <summary>Counts things that are opened, emptied or used by a tap.</summary>
public sealed class QuestActivate : QuestBase
{
    public override void MakeActive()
    {
        var type = QuestConfig.QuestItem;
        CountEach<OnActivateObjectEvent>(e => type.Equals(e.ActorType));
    }

    public override string GetQuestDescription(string hexColor) =>
        Translate(QuestConfig.cond == GlobalEnums.Conditions.use ? "[mission_use]" : "[mission_activate]", Amount(hexColor), ActorsHelpers.GetLocalizedName(QuestConfig.QuestItem)) + Level(QuestConfig.QuestItem);
}
