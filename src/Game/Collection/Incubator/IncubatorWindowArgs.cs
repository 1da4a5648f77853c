namespace Qel.Vo.UI;

public sealed class IncubatorWindowArgs(IncubatorActor incubator) : IWindowArgs
{
    public IncubatorActor Incubator { get; } = incubator;
}
