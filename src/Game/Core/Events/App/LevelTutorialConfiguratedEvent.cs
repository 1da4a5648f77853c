namespace Qel.Vo.Events;

public sealed class LevelTutorialConfiguratedEvent(Tutorial? tvButtonTutorial) : EventBase
{
    public Tutorial? TvButtonTutorial { get; } = tvButtonTutorial;
}
