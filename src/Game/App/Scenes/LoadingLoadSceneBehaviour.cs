namespace Qel.Vo;

/// <summary>The scene in which the program starts.</summary>
public sealed class LoadingLoadSceneBehaviour : SceneLoadingBehaviour
{
    public const string LoadScene = "LoadingScene";

    public override Task StartLoad() => Task.CompletedTask;
}
