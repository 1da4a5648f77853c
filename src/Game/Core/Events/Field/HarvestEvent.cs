namespace Qel.Events;

public sealed class HarvestEvent(Actor harvestedActor, HarvestEvent.HarvestState state) : EventBase
{
    public enum HarvestState { Started, Aborted, Completed }

    public Actor HarvestedActor { get; } = harvestedActor;
    public HarvestState State { get; } = state;
}
