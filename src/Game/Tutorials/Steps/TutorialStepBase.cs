namespace Qel.Vo;

public abstract class TutorialStepBase
{
    /// <summary>False when a thing that the step needs is missing. The tutorial ends when this lasts too long.</summary>
    public virtual bool IsPossible => true;

    public abstract TutorialWaiter Process(TutorialController controller);

    /// <summary>Cleans up after the step.</summary>
    public virtual void FinalizeStep() { }
}
