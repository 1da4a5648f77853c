namespace Qel.Vo.Events;

public sealed class OnQuestClaimed(int previousID, int newMissionID) : EventBase
{
    public int PreviousID { get; } = previousID;
    public int NewMissionID { get; } = newMissionID;
}
