namespace Qel.Vo;

/// <summary>A component with a single instance in the open scenes.</summary>
public abstract class SceneLookupSingleton<T> : Component where T : SceneLookupSingleton<T>
{
    /// <summary>The instance that was activated last, or null when there is none.</summary>
    public static T? Instance { get => field.IsAlive() ? field : null; private set; }

    protected sealed override void OnEnabled() => Instance = (T)this;
}
