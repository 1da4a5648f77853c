using System.Diagnostics;

namespace Qel.Vo;

/// <summary>A step of loading the game or a scene. Dispose sends it with the time that the step took.</summary>
public sealed partial class AnalyticLoadFlowEvent : AnalyticEventBase, IDisposable
{
    readonly Step _step;
    readonly Stopwatch? _durationCounter;
    float _secondsDuration;

    public AnalyticLoadFlowEvent(Step step, bool withTimer) : base("load_flow")
    {
        (_step, IsForce) = (step, true);
        if (!withTimer) return;
        Begins?.Invoke(step);
        _durationCounter = TimeDebugger.StartNewTimer();
    }

    /// <summary>Called before each timed step. Tests use it to let a step fail.</summary>
    internal static Action<Step>? Begins { get; set; }

    public override void Invoke()
    {
        if (_durationCounter != null) _secondsDuration = TimeDebugger.StopTimer(_durationCounter);
        base.Invoke();
    }

    public void Dispose() => Invoke();

    public override Dictionary<string, object> GetParams() => base.GetParams().With("step", _step).With("duration", _durationCounter == null ? null : _secondsDuration);
}
