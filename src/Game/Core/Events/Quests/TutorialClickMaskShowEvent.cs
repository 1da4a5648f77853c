namespace Qel.Events;

public sealed class TutorialClickMaskShowEvent(bool isShow) : EventBase
{
    public bool IsShow { get; } = isShow;
}
