namespace Qel.Vo;

/// <summary>The host of a trip, on an islet beside the balloon or boat. A touch does the same as one on the vehicle.</summary>
public sealed class EnvironmentIngameActivityButton : Component, ITouched
{
    const float IsletSize = .8f, HostSize = .62f;

    readonly IngameActivityButton _activityButton;

    internal EnvironmentIngameActivityButton(IngameActivityButton activityButton, Sprite host)
    {
        _activityButton = activityButton;
        Build(new SceneObject(null, [
            new SceneObject(new Figure { Sprite = Art.islet, Part = "land", Material = Daylight.Things }) { Scale = new(IsletSize, IsletSize, 1) },
            new SceneObject(new Figure { Sprite = host, Material = Daylight.Things }) { Scale = new(HostSize, HostSize, 1) },
        ]).With(new Collider()));
    }

    public void OnPointerDown(Touch touch)
    {
        if (!touch.BeganOnInterface) IngameActivityButton.Press(this, isDown: true);
    }

    public void OnPointerUp(Touch touch) => IngameActivityButton.Press(this, isDown: false);

    public void OnPointerLeft(Touch touch) => IngameActivityButton.Press(this, isDown: false);

    public void OnPointerClick(Touch touch)
    {
        if (touch.BeganOnInterface) return;
        GlobalEnums.OneShotSoundType.ObjectSelection.Play();
        _activityButton.OnPointerClick(touch);
    }

    protected override void OnDestroyed() => Tween.KillAll(Object);
}
