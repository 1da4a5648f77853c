using static Qel.Vo.SceneContextEvent.ContextState;

namespace Qel.Vo;

/// <summary>Conducts a scene from its first frame until it is left.</summary>
public abstract class SceneContext : Component
{
    protected ActiveScene _curScene;

    /// <summary>That of the newest scene; none between two.</summary>
    public static SceneContext? CurSceneContext { get => field.IsAlive() ? field : null; protected set; }

    public virtual void Init() => new SceneContextEvent(Initialization, _curScene).Invoke();

    public virtual void Activate() => new SceneContextEvent(SceneContextEvent.ContextState.Activate, _curScene).Invoke();

    /// <summary>Once; after that nobody asks this context any more.</summary>
    public virtual void Deactivate()
    {
        if (CurSceneContext == this) CurSceneContext = null;
        new SceneContextEvent(SceneContextEvent.ContextState.Deactivate, _curScene).Invoke();
        EventObserversDisposer.ClearEventObservers(this);
    }

    protected override void OnCreated() => CurSceneContext = this;

    protected override void OnStarted() => Init();
}
