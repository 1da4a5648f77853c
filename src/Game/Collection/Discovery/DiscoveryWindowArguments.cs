namespace Qel.Vo;

public sealed class DiscoveryWindowArguments(Actor targetActor) : IWindowArgs
{
    public Actor TargetActor { get; } = targetActor;
    public bool IsTabOpened { get; set; }
}
