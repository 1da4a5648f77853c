namespace Qel.Vo;

/// <summary>One step of a lesson.</summary>
public abstract class TutorialStepBase
{
    /// <summary>False when what it shows or wants is not there. A lesson that stays at such a step ends by itself.</summary>
    public virtual bool IsPossible => true;

    public abstract TutorialWaiter Process(TutorialController controller);

    /// <summary>Gives back what it holds.</summary>
    public virtual void FinalizeStep() { }
}
