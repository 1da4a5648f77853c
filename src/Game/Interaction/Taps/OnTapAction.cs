namespace Qel.Vo;

/// <summary>What happens when an actor is tapped.</summary>
public abstract partial class OnTapAction : Component, IActorComponentInitable
{
    internal bool _isSelectionReset = true;
    internal GlobalEnums.OneShotSoundType tapAudioAction;

    [Inject] public ICellConverter CellConverter { get; internal set; } = null!;
    [Inject] public CameraBehaviour? CameraBehaviour { get; internal set; }

    public Actor Target { get; private set; } = null!;
    public ActorStatic? StaticTarget => Target as ActorStatic;
    public IPlaygroundLayersContainer Core { get; private set; } = null!;
    public virtual bool HaveTapAction { get; set; } = true;
    public virtual bool IsSelectionReset => _isSelectionReset;

    /// <summary>Keeps birds from being called by a double tap.</summary>
    public virtual bool IsDoubleTapLock => true;

    public virtual void InitActor(Actor actor)
    {
        (Target, Core) = (actor, actor.PlaygroundLayers);
        actor.RegisterTapAction(this);
    }

    /// <summary>What is left to give.</summary>
    public virtual int Ammo() => 0;

    public virtual bool TrySetAmmoToMaxValue() => false;

    public virtual bool IsNeedToShowConfirmPopap() => false;

    /// <summary>False keeps the actor's further actions from running.</summary>
    public virtual bool Launch()
    {
        if (Ammo() > 0) return true;
        DestroyActor(0);
        return false;
    }

    /// <summary>Used up. Quests count it.</summary>
    public void DestroyActor(float delay)
    {
        if (!Target.IsAlive()) return;
        var type = Target.Data!.CurType;
        if (Target is ActorDynamic moving)
        {
            new OnActivateObjectEvent(type).Invoke();
            new OnTapDynamic(moving).Invoke();
        }
        else new OnActivateObjectEvent(type) { Position = new(Target.TilePosition.X, Target.TilePosition.Y, 0) }.Invoke();
        Core.ActorsLayer.DestroyActor(Target, delay);
    }

    public void PlayAudioEffect(float timeDelay)
    {
        if (tapAudioAction == GlobalEnums.OneShotSoundType.None) Log.Info("Sound item == null");
        else Run(PlaySound(timeDelay));
    }

    IEnumerator<Wait> PlaySound(float delay)
    {
        if (delay > 0) yield return Wait.RealSeconds(delay);
        AudioManager.Instance?.AudioSoundModule.PlayEffect(tapAudioAction, false);
    }
}
