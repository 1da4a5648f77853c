using static Qel.Vo.Events.SceneLoadingEvent.Stage;

namespace Qel.Vo;

/// <summary>Runs all changes of place, one after the other.</summary>
public static class SceneManager
{
    // The first change in the list is running, the others wait.
    static readonly List<SceneLoadingBehaviour> _changes = [];
    static SceneLoadingBehaviour _lastLoadedBehaviour = new LoadingLoadSceneBehaviour();

    /// <summary>Completes after the change. When a change of the same kind is already running or waiting, does nothing.</summary>
    public static async Task LoadScene(SceneLoadingBehaviour targetSceneToLoad)
    {
        ArgumentNullException.ThrowIfNull(targetSceneToLoad);
        if (_changes.Exists(change => change.GetType() == targetSceneToLoad.GetType()))
        {
            Log.Warning("Trying to load same scene type second time");
            return;
        }
        _changes.Add(targetSceneToLoad);
        SceneLoadingBehaviour? wayOut;
        try
        {
            // Begins at once if it can, so that nothing more happens in the old place.
            if (_changes[0] != targetSceneToLoad) await Wait.Until(() => _changes[0] == targetSceneToLoad);
            wayOut = await Change(targetSceneToLoad);
        }
        finally { _changes.Remove(targetSceneToLoad); }
        if (wayOut != null) await LoadScene(wayOut);
    }

    internal static void Reset()
    {
        _changes.Clear();
        _lastLoadedBehaviour = new LoadingLoadSceneBehaviour();
    }

    static async Task<SceneLoadingBehaviour?> Change(SceneLoadingBehaviour target)
    {
        Log.Info($"[LoadScene] Start loading scene {target.GetType().FullName}");
        SceneContext.CurSceneContext?.Deactivate();
        new SceneLoadingEvent(Started).Invoke();
        SceneLoadingBehaviour? wayOut = null;
        try
        {
            await target.StartLoad();
            await _lastLoadedBehaviour.Unload();
        }
        catch (Exception e)
        {
            Log.Error(e);
            wayOut = target.WayOut;
        }
        _lastLoadedBehaviour = target;
        new SceneLoadingEvent(Ended).Invoke();
        await target.LoadPostprocess();
        Log.Info($"[LoadScene] End loading scene {target.GetType().FullName}");
        return wayOut;
    }
}
