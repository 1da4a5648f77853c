namespace Qel.Vo;

/// <summary>Knows which lesson belongs where.</summary>
public sealed partial class TutorialsFactory
{
    public Tutorial? GetLevelTutorial(int levelId, TutorialType type) => default;

    public Tutorial? GetContextTutorial(ContextTutors tutorial) => default;

    public T CreateTutorialInstance<T>() where T : Tutorial, new() => new();
}
