namespace Qel.Vo;

public abstract class TutorialStepBase
{
    /// <summary>False when a thing that the step needs is missing. The tutorial ends when this lasts too long.</summary>
    public virtual bool IsPossible => true;

    /// <summary>True when the step speaks, lights something or restricts the windows. It waits while another tutorial does so.</summary>
    internal virtual bool NeedsAttention => false;

    /// <summary>True when the step only waits for a window, so that the next one can begin at any moment. No other tutorial starts meanwhile.</summary>
    internal virtual bool IsAtWindow => false;

    public abstract TutorialWaiter Process(TutorialController controller);

    /// <summary>Cleans up after the step.</summary>
    public virtual void FinalizeStep() { }
}
