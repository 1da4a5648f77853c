namespace Qel.Vo.Events;

public sealed class MissionReplacedEvent(int prevQuestId, QuestBase? newQuest) : EventBase
{
    public int PrevQuestId { get; } = prevQuestId;
    public QuestBase? NewQuest { get; } = newQuest;
}
