namespace Qel.Vo;

/// <summary>Starts the game anew with whatever save now holds.</summary>
public sealed class ReloadingGameWithReset : SceneLoadingBehaviour
{
    public const string LoadingScene = LoadingLoadSceneBehaviour.LoadScene;

    public override async Task StartLoad()
    {
        var cover = LevelLoadingScreen.Instance;
        cover?.LockScreen();
        cover?.CloseView(IngameActivityType.None);
        // What is played on behind the cover belongs to the old save.
        if (Scene.First<SaveListenerBase>() is { } listener) listener.IsDisabled = true;
        DevicePrefsSaveManager.Instance?.Save();
        ManagersLocator.Remove<RemoteSaveManager>(null);
        ManagersLocator.Remove<EnergyManager>(null);
        ManagersLocator.Remove<DevicePrefsSaveManager>(null);
        await Wait.Until(() => cover is not { IsAnimating: true });
        UIManager.Instance.HideAll();
        await Scene.Open(LoadingScene);
    }

    public override async Task LoadPostprocess()
    {
        var cover = LevelLoadingScreen.Instance;
        cover?.OpenView(null);
        await Wait.Until(() => cover is not { IsAnimating: true });
        cover?.UnlockScreen(true);
    }
}
