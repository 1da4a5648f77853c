namespace Qel.Vo;

public sealed partial class TutorialManager : Component
{
    public bool IsAnyTutorialNow => default;

    /// <summary>Whether a lesson of this kind runs.</summary>
    public bool HaveActiveTutorial<T>() where T : Tutorial => default;

    public void StartTutorial(Tutorial? tutorial) { }

    public void StartTutorial(ContextTutors contextTutor) { }

    /// <summary>Ends those of this place.</summary>
    public void Dispose() { }

    public bool CanStartTutorial(Tutorial tutorial) => default;
}
