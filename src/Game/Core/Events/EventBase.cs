namespace Qel.Events;

public abstract class EventBase : IEvent
{
    public virtual void Invoke() => EventLocator.Invoke(this);
}
