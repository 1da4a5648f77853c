namespace Qel.Vo.Quests;

/// <summary>Was meant to count points. Currently unused.</summary>
public sealed class QuestScore : QuestBase
{
    public override void MakeActive() { }

    public override string GetQuestDescription(string hexColor) => Translate("[mission_score]", Amount(hexColor));

    public override string GetProgressString() => ProgressText(IsComplete ? 1 : 0, 1);
}
