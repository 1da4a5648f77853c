namespace Qel.Vo;

public sealed record ComingSoonWindowArgs(string DescriptionKey) : IWindowArgs;
