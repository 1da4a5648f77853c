namespace Qel.Vo;

public sealed record QuestCompleteWindowArgs(QuestBase Quest) : IWindowArgs;
