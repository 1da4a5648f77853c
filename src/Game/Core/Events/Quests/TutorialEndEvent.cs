namespace Qel.Vo.Events;

public sealed class TutorialEndEvent(TutorialType tutorialType) : EventBase
{
    public TutorialType TutorialType { get; } = tutorialType;
}
