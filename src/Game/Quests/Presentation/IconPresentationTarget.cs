namespace Qel.Vo.UI;

/// <summary>The place of a new button, where its picture flies to.</summary>
public sealed class IconPresentationTarget(IconUIType iconUiType, IPart image) : Component
{
    public IconUIType IconUiType { get; } = iconUiType;
    public IPart Image { get; } = image;

    /// <summary>The button's position in pixels. Stored while the HUD is visible, since the HUD moves away under windows.</summary>
    public Vector3 Position { get; private set; }

    public void UpdatePosition() => Position = new(Image.Object.Rect.WorldArea.Centre, 0);

    protected override void OnCreated()
    {
        UpdatePosition();
        this.On<WindowAnimationEvent>(e =>
        {
            if (e is { EventType: WindowAnimationEvent.Type.Hide, Window: GameSceneUI }) UpdatePosition();
        });
    }
}
