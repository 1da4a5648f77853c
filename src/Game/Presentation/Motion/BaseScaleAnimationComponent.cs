namespace Qel.Vo;

/// <summary>Lets a thing on the field bounce. A new bounce takes the place of any other on the same object.</summary>
public abstract class BaseScaleAnimationComponent : Component, IActorComponentInitable
{
    protected Actor? _actor;
    Sequence? _action;

    public event Action? AnimationFinished;

    /// <summary>The size at rest.</summary>
    public Vector2 BaseActorScale { get; set; } = Vector2.One;

    protected static ActorAnimationStorage ActorAnimationStorage => ActorAnimationStorage.Instance;

    /// <summary>When the size at rest of an object has changed.</summary>
    public static void UpdateObjectBaseScale(SceneObject? scaleRoot, Vector2 targetScale)
    {
        if (!scaleRoot.IsAlive()) return;
        foreach (var component in scaleRoot.Components) if (component is BaseScaleAnimationComponent bounce) bounce.BaseActorScale = targetScale;
    }

    public void InitActor(Actor? actor) => BaseActorScale = actor.IsAlive() ? new(actor.Object.Scale.X, actor.Object.Scale.Y) : Vector2.One;

    public abstract void RunAnimation(Action? onFinish = null);

    /// <summary>Leaves it as large as it is.</summary>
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

    // Put away half-way, it would come back as large as it was then, and keep that for its size.
    protected override void OnDisabled()
    {
        if (_action is not { IsOver: false }) return;
        StopAnimation();
        Object.Scale = new(BaseActorScale, 1);
    }

    protected override void OnDestroyed() => StopAnimation();
}
