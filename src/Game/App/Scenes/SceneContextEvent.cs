namespace Qel.Vo;

public sealed class SceneContextEvent(SceneContextEvent.ContextState state, ActiveScene scene) : EventBase
{
    public enum ContextState { Initialization, Activate, Deactivate }

    public ContextState CurContextState { get; } = state;
    public ActiveScene CurContextScene { get; } = scene;
}
