namespace Qel.Vo.Quests;

/// <summary>Levels are won. Nothing counts them now.</summary>
public sealed class QuestCompleteLevel : QuestBase
{
    public override void MakeActive() { }

    public override string GetQuestDescription(string hexColor) => Translate("[mission_complete_level]", Amount(hexColor));
}
