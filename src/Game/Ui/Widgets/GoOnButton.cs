namespace Qel.Vo;

/// <summary>Fills the screen, so that a tap anywhere goes on. Escape presses it too.</summary>
public sealed class GoOnButton : ButtonWidget
{
    // In pixels at 1280 × 720. Whoever moves farther wants to drag something, not to go on.
    const float Slip = 30;

    Vector2 _began;

    public override void OnPointerDown(Touch touch)
    {
        _began = touch.Place;
        base.OnPointerDown(touch);
    }

    public override void OnPointerClick(Touch touch)
    {
        if (Vector2.Distance(_began, touch.Place) <= Slip * Screen.Scale) base.OnPointerClick(touch);
    }
}
