namespace Qel.Vo;

public sealed record LevelPlayWindowArg(int LevelId) : IWindowArgs;
