namespace Qel.Vo.Events;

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
