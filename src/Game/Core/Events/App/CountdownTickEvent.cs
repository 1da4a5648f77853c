namespace Qel.Vo.Events;

public sealed class CountdownTickEvent : EventBase
{
    public float SecondsLeft { get; set; }
}
