using static Qel.Vo.Events.LongTapStateWaiterEvent;

namespace Qel.Vo;

/// <summary>Waits for a long tap, and reports how long the pointer must still be held.</summary>
public sealed class InputLongTapWaiter(float delay) : InputWaiter(delay)
{
    public override void StartWaiter()
    {
        base.StartWaiter();
        Tell(LongTapPhase.Start);
    }

    public override void StopWaiter()
    {
        base.StopWaiter();
        Tell(LongTapPhase.Stop);
    }

    protected override void OnTicked() => Tell(LongTapPhase.Tick);

    void Tell(LongTapPhase phase) => new LongTapStateWaiterEvent(phase, SecondTapDelay, CurTickTime).Invoke();
}
