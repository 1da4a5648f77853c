namespace Qel.Vo;

/// <summary>A step that is left out when its condition does not hold at its turn.</summary>
public sealed class TutorialConditionalStep(Func<bool> condition, TutorialStepBase step) : TutorialStepBase
{
    bool _isRunning;

    public override bool IsPossible => !_isRunning || step.IsPossible;

    // Once begun it goes on, whatever has become of the condition.
    public override TutorialWaiter Process(TutorialController controller) =>
        (_isRunning = _isRunning || condition()) ? step.Process(controller) : TutorialWaiter.StartNextInstant;

    public override void FinalizeStep()
    {
        if (_isRunning) step.FinalizeStep();
        _isRunning = false;
    }
}
