namespace Qel.Vo.UI;

/// <summary>Where a new button flies to, on the button itself.</summary>
public sealed class IconPresentationTarget(IconUIType iconUiType, IPart image) : Component
{
    public IconUIType IconUiType { get; } = iconUiType;
    public IPart Image { get; } = image;

    /// <summary>In pixels, where it rests; the buttons round the field are away while something covers them.</summary>
    public Vector3 Position { get; private set; }

    public void UpdatePosition() => Position = new(Image.Object.Rect.WorldArea.Centre, 0);

    protected override void OnCreated()
    {
        UpdatePosition();
        EventObserversDisposer.BindGameEventObserver<WindowAnimationEvent>(this, e =>
        {
            if (e is { EventType: WindowAnimationEvent.Type.Hide, Window: GameSceneUI }) UpdatePosition();
        });
    }
}
