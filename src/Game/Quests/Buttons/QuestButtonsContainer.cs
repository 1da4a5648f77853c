namespace Qel.Vo;

/// <summary>The goals at the side of the field, one button each.</summary>
public sealed partial class QuestButtonsContainer : Component
{
    internal QuestButtonsContainer() => Build(Column(12, []));

    public void UpdateButtons(IEnumerable<QuestBase> activeQuests) { }
}
