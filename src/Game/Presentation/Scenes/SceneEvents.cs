namespace Qel.Vo.Events
{
    public sealed class SceneLoadingEvent(SceneLoadingEvent.Stage stage) : EventBase
    {
        public enum Stage { Started, Ended }

        public Stage CurStage { get; } = stage;
    }

    /// <summary>The progress of the start or of a change of place. One object is raised repeatedly with new values.</summary>
    public sealed class SceneProgressEvent : EventBase
    {
        public float Progress { get; private set; }
        public string? StageLabel { get; private set; }

        public void InvokeWithParams(float progress, string? stageLabel)
        {
            (Progress, StageLabel) = (progress, stageLabel);
            Invoke();
        }
    }
}

namespace Qel.Vo
{
    public sealed class SceneContextEvent(SceneContextEvent.ContextState state, ActiveScene scene) : EventBase
    {
        public enum ContextState { Initialization, Activate, Deactivate }

        public ContextState CurContextState { get; } = state;
        public ActiveScene CurContextScene { get; } = scene;
    }
}
