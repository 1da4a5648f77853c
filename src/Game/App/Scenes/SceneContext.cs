using static Qel.Vo.SceneContextEvent.ContextState;

namespace Qel.Vo;

/// <summary>Controls a scene from its first frame until the player leaves it.</summary>
public abstract class SceneContext : Component
{
    protected ActiveScene _curScene;

    /// <summary>The context of the newest scene, or null between two scenes.</summary>
    public static SceneContext? CurSceneContext { get => field.IsAlive() ? field : null; protected set; }

    public virtual void Init() => new SceneContextEvent(Initialization, _curScene).Invoke();

    public virtual void Activate() => new SceneContextEvent(SceneContextEvent.ContextState.Activate, _curScene).Invoke();

    /// <summary>Called once. Afterwards the context is no longer used.</summary>
    public virtual void Deactivate()
    {
        if (CurSceneContext == this) CurSceneContext = null;
        new SceneContextEvent(SceneContextEvent.ContextState.Deactivate, _curScene).Invoke();
        EventObserversDisposer.ClearEventObservers(this);
    }

    protected override void OnCreated() => CurSceneContext = this;

    protected override void OnStarted() => Init();
}
