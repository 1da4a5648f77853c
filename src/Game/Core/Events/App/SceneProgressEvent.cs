namespace Qel.Vo.Events;

/// <summary>How far a start or a change of place has come. Raised again and again with new values.</summary>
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
