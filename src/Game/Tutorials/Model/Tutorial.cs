namespace Qel.Vo;

/// <summary>A scripted lesson.</summary>
public abstract class Tutorial
{
    /// <summary>-1: belongs to no level.</summary>
    public virtual int LevelId => -1;
    public virtual TutorialType TutorialType => TutorialType.Context;
}
