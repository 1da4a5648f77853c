namespace Qel.Events;

public sealed class CloudStateTransitionEvent(CloudStateTransitionEvent.State targetState, int zoneId) : EventBase
{
    public enum State { Mist, Unclouded }

    public State TargetState { get; } = targetState;
    public int ZoneId { get; } = zoneId;
}
