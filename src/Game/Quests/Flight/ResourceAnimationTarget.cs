namespace Qel.Vo.UI.RewardAnimation;

/// <summary>A resource counter that bounces and counts up when a reward arrives.</summary>
public class ResourceAnimationTarget : AnimationTarget
{
    readonly Picture _arrival;
    readonly List<ResourceTargetBounceAnimation> _bouncers;
    Vector3 _seenPosition;

    internal ResourceAnimationTarget(ResourceType resource, Picture icon)
    {
        (TargetResource, _arrival, _bouncers) = (resource, icon, [new(icon)]);
        icon.Object.Attach(_bouncers[0]);
    }

    public ResourceType TargetResource { get; }

    /// <summary>The last visible position of the counter. Where there is no such counter, the middle of the screen's upper edge.</summary>
    public override Vector3 Position => !Object.Active ? new(ScreenHelper.SafeArea.Centre.X, ScreenHelper.SafeArea.Max.Y, 0) : IsVisible(this) ? _seenPosition = CurrentPosition : _seenPosition;

    internal override float ArrivalSeconds => 1;

    Vector3 CurrentPosition => _arrival.Object.WorldPosition;

    public static bool IsVisible(ResourceAnimationTarget? target) =>
        target.IsAlive() && target.CurrentPosition is var place && ScreenHelper.SafeArea.Contains(new(place.X, place.Y));

    public override Tween? AnimationIn()
    {
        var arrival = new Sequence().Join(Object.Find<IAnimationCallbackReceiver>()?.UpdateValuesAnimated(immediately: false));
        foreach (var bouncer in _bouncers) arrival.Join(bouncer.DOBounce());
        return arrival;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _seenPosition = CurrentPosition;
    }
}
