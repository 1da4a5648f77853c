namespace Qel.Vo;

/// <summary>A scripted lesson. Its steps are written with the words in the other file of this class.</summary>
public abstract partial class Tutorial
{
    protected TutorialManager _tutorialManager = null!;
    protected TutorialController _tutorialController = null!;

    /// <summary>What the player knows when he has learned it.</summary>
    public ContextTutors Lesson { get; internal set; } = ContextTutors.Undefined;

    /// <summary>-1: belongs to no level.</summary>
    public virtual int LevelId => -1;
    public virtual TutorialType TutorialType => TutorialType.Context;
    public virtual TutorialFlag TutorialFlag => TutorialFlag.None;

    /// <summary>The player may leave it at any time.</summary>
    public virtual bool IsSkippable => false;

    /// <summary>False when what it is about is over. Then it is left for the next occasion.</summary>
    public virtual bool IsTimely => true;

    public virtual void Configurate(TutorialManager manager, TutorialController controller) => (_tutorialManager, _tutorialController) = (manager, controller);

    public virtual IReadOnlyList<TutorialStepBase> GetSteps() => [];

    /// <summary>It was played to its end, or left by the player.</summary>
    public virtual void OnLearned() { }

    /// <summary>It does not run any more, whatever the reason.</summary>
    public virtual void OnComplete() => EventObserversDisposer.ClearEventObservers(this);
}
