namespace Qel.Vo;

/// <summary>Restarts the game with the save that is now current.</summary>
public sealed class ReloadingGameWithReset : SceneLoadingBehaviour
{
    public const string LoadingScene = LoadingLoadSceneBehaviour.LoadScene;

    public override async Task StartLoad()
    {
        var cover = LevelLoadingScreen.Instance;
        cover?.LockScreen();
        cover?.CloseView(IngameActivityType.None);
        // Changes behind the loading screen belong to the old save, so they are not saved.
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
