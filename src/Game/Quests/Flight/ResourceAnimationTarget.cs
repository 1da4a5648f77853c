namespace Qel.Vo.UI.RewardAnimation;

/// <summary>A counter that bounces and counts on when something arrives.</summary>
public class ResourceAnimationTarget : AnimationTarget
{
    internal IPart? _arrival;
    internal List<ResourceTargetBounceAnimation> _bouncers = [];
    Vector3 _seenPosition;

    public ResourceType TargetResource { get; init; }

    /// <summary>While the counter is out of sight, where it was last seen.</summary>
    public override Vector3 Position => IsVisible(this) ? _seenPosition = CurrentPosition : _seenPosition;

    Vector3 CurrentPosition => (_arrival?.Object ?? Object).WorldPosition;

    public static bool IsVisible(ResourceAnimationTarget? target) =>
        target.IsAlive() && target.CurrentPosition is { X: >= 0, Y: >= 0 } place && place.X <= Screen.Size.X && place.Y <= Screen.Size.Y;

    public override Tween? AnimationIn()
    {
        var arrival = new Sequence();
        foreach (var bouncer in _bouncers) arrival.Join(bouncer.DOBounce());
        return arrival.Join(Object.Find<IAnimationCallbackReceiver>()?.UpdateValuesAnimated(immediately: false));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _seenPosition = CurrentPosition;
    }
}
