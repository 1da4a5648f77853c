namespace Qel.Vo;

public sealed record QuestGettingWindowArgs(IReadOnlyList<QuestBase> Missions, bool IsOngoing) : IWindowArgs;
