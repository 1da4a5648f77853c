namespace Qel.Vo;

/// <summary>A step that is skipped when its condition is false at its turn.</summary>
public sealed class TutorialConditionalStep(Func<bool> condition, TutorialStepBase step) : TutorialStepBase
{
    bool _isRunning;

    public override bool IsPossible => !_isRunning || step.IsPossible;

    internal override bool NeedsAttention => step.NeedsAttention;
    internal override bool IsAtWindow => _isRunning && step.IsAtWindow;

    // Once started, the step goes on even if the condition becomes false.
    public override TutorialWaiter Process(TutorialController controller) =>
        (_isRunning = _isRunning || condition()) ? step.Process(controller) : TutorialWaiter.StartNextInstant;

    public override void FinalizeStep()
    {
        if (_isRunning) step.FinalizeStep();
        _isRunning = false;
    }
}
