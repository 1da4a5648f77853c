namespace Qel.Events;

public interface IEvent
{
    void Invoke();
}
