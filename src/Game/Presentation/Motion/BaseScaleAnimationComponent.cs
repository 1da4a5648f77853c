namespace Qel.Vo;

/// <summary>Base of the bounces of things on the field. A new bounce replaces any other one on the same object.</summary>
public abstract class BaseScaleAnimationComponent : Component, IActorComponentInitable
{
    protected Actor? _actor;
    Sequence? _action;

    public event Action? AnimationFinished;

    /// <summary>The scale of the thing when it rests.</summary>
    public Vector2 BaseActorScale { get; set; } = Vector2.One;

    protected static ActorAnimationStorage ActorAnimationStorage => ActorAnimationStorage.Instance;

    /// <summary>Call when the scale of an object at rest has changed.</summary>
    public static void UpdateObjectBaseScale(SceneObject? scaleRoot, Vector2 targetScale)
    {
        if (!scaleRoot.IsAlive()) return;
        foreach (var component in scaleRoot.Components) if (component is BaseScaleAnimationComponent bounce) bounce.BaseActorScale = targetScale;
    }

    public void InitActor(Actor? actor) => BaseActorScale = actor.IsAlive() ? new(actor.Object.Scale.X, actor.Object.Scale.Y) : Vector2.One;

    public abstract void RunAnimation(Action? onFinish = null);

    /// <summary>Stops the bounce and keeps the current scale.</summary>
    public void StopAnimation()
    {
        _action?.Kill();
        _action = null;
    }

    public void Animate(BounceAnimationData data, Action? onFinish)
    {
        foreach (var component in Object.Components) (component as BaseScaleAnimationComponent)?.StopAnimation();
        _action = new(Object);
        foreach (var step in data.Transitions) _action.Append(Object.ScaleTo(new Vector3(BaseActorScale * step.Scale, 0), step.Duration));
        if (onFinish != null) _action.Call(onFinish);
        _action.OnComplete(() => AnimationFinished?.Invoke());
    }

    protected override void OnCreated() => _actor = Object.Find<Actor>();

    protected override void OnEnabled() => InitActor(_actor);

    // Restores the scale when the object is deactivated during a bounce. Otherwise the current scale would become its normal one.
    protected override void OnDisabled()
    {
        if (_action is not { IsOver: false }) return;
        StopAnimation();
        Object.Scale = new(BaseActorScale, 1);
    }

    protected override void OnDestroyed() => StopAnimation();
}
