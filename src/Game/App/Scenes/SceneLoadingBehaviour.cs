namespace Qel.Vo;

/// <summary>A change of place. Each subclass is one kind of change.</summary>
public abstract class SceneLoadingBehaviour
{
    public abstract Task StartLoad();

    /// <summary>Called after the change.</summary>
    public virtual Task LoadPostprocess() => Task.CompletedTask;

    /// <summary>Called when the next change has loaded its scenes.</summary>
    public virtual Task Unload() => Task.CompletedTask;

    /// <summary>The change to make when this one has failed, or null.</summary>
    internal virtual SceneLoadingBehaviour? WayOut => null;

    internal static T? FindObjectOnScene<T>(Scene scene) where T : Component => scene.Root.FindBelow<T>(asleepToo: false);
}
