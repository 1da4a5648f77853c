namespace Qel.Vo.Events;

public sealed class SceneLoadingEvent(SceneLoadingEvent.Stage stage) : EventBase
{
    public enum Stage { Started, Ended }

    public Stage CurStage { get; } = stage;
}
