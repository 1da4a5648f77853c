namespace Qel.Vo;

/// <summary>Stands for the scene in which the program starts. That scene is already open, so there is nothing to load.</summary>
public sealed class LoadingLoadSceneBehaviour : SceneLoadingBehaviour
{
    public const string LoadScene = "LoadingScene";

    public override Task StartLoad() => Task.CompletedTask;
}
