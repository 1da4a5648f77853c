namespace Qel.Vo;

/// <summary>One kind of change of place.</summary>
public abstract class SceneLoadingBehaviour
{
    public abstract Task StartLoad();

    /// <summary>After the change.</summary>
    public virtual Task LoadPostprocess() => Task.CompletedTask;

    /// <summary>When a later change has loaded its own scenes.</summary>
    public virtual Task Unload() => Task.CompletedTask;

    /// <summary>Where to go when this change has failed; nowhere when there is no way out but another try.</summary>
    internal virtual SceneLoadingBehaviour? WayOut => null;

    internal static T? FindObjectOnScene<T>(Scene scene) where T : Component => scene.Root.FindBelow<T>(asleepToo: false);
}
