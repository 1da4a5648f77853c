namespace Qel.Vo.Quests;

/// <summary>Was meant to count won levels. Currently unused.</summary>
public sealed class QuestCompleteLevel : QuestBase
{
    public override void MakeActive() { }

    public override string GetQuestDescription(string hexColor) => Translate("[mission_complete_level]", Amount(hexColor));
}
