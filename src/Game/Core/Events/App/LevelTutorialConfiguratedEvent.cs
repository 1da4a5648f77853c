namespace Qel.Vo.Events;

public sealed class LevelTutorialConfiguratedEvent : EventBase
{
    public Tutorial TvButtonTutorial { get; set; } = null!;
}
