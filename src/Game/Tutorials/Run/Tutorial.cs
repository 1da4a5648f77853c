namespace Qel.Vo;

/// <summary>A scripted tutorial. Its other file has the methods from which the steps are built.</summary>
public abstract partial class Tutorial
{
    protected TutorialManager _tutorialManager = null!;
    protected TutorialController _tutorialController = null!;

    /// <summary>Marked as completed when the tutorial has been learned.</summary>
    public ContextTutors Lesson { get; internal set; } = ContextTutors.Undefined;

    /// <summary>-1 when the tutorial belongs to no level.</summary>
    public virtual int LevelId => -1;
    public virtual TutorialType TutorialType => TutorialType.Context;
    public virtual TutorialFlag TutorialFlag => TutorialFlag.None;

    public virtual bool IsSkippable => false;

    /// <summary>False when the reason for the tutorial is gone. Then it does not start, but can come again later.</summary>
    public virtual bool IsTimely => true;

    public virtual void Configurate(TutorialManager manager, TutorialController controller) => (_tutorialManager, _tutorialController) = (manager, controller);

    public virtual IReadOnlyList<TutorialStepBase> GetSteps() => [];

    /// <summary>Called when the player has completed or skipped the tutorial.</summary>
    public virtual void OnLearned() { }

    /// <summary>Called when the tutorial has ended for any reason.</summary>
    public virtual void OnComplete() => EventObserversDisposer.ClearEventObservers(this);
}
