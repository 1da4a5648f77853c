namespace Qel.Vo;

/// <summary>One step of a start or of a change of place. Disposed, it says how long the step took.</summary>
public sealed partial class AnalyticLoadFlowEvent : AnalyticEventBase, IDisposable
{
    readonly Step _step;

    public AnalyticLoadFlowEvent(Step step, bool withTimer) : base("load_flow")
    {
        (_step, IsForce) = (step, true);
        if (withTimer) Begins?.Invoke(step);
    }

    /// <summary>Called before each step that takes time: a test lets one fail here.</summary>
    internal static Action<Step>? Begins { get; set; }

    public void Dispose() => Invoke();
}
