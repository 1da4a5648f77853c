namespace Qel.Vo;

/// <summary>One step of a start or of a change of place. Disposed, it says how long the step took.</summary>
public sealed partial class AnalyticLoadFlowEvent : AnalyticEventBase, IDisposable
{
    readonly Step _step;

    public AnalyticLoadFlowEvent(Step step, bool withTimer) : base("load_flow") => (_step, IsForce) = (step, true);

    public void Dispose() => Invoke();
}
