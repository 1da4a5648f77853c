namespace Qel.Utils;

public sealed class TimeTickEvent(int secondsPast) : EventBase
{
    public int SecondsPast = secondsPast;

    public TimeTickEvent() : this(0) { }
}
