namespace Qel.Vo.UI;

public sealed record IncubatorWindowArgs(IncubatorActor Incubator) : IWindowArgs;
