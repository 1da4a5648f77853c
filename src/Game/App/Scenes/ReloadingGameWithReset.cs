namespace Qel.Vo;

/// <summary>Starts the game anew with whatever save now holds.</summary>
public sealed class ReloadingGameWithReset : SceneLoadingBehaviour
{
    public const string LoadingScene = "LoadingScene";

    public override IEnumerator<Wait> StartLoad() { yield break; }
}
