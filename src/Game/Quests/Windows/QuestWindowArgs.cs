namespace Qel.Vo;

public sealed record QuestWindowArgs(QuestBase Quest) : IWindowArgs;
