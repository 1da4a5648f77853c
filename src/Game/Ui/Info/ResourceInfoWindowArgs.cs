namespace Qel.Vo;

public sealed record ResourceInfoWindowArgs(ResourceType Resource) : IWindowArgs;
