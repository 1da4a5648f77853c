namespace Qel.Vo;

/// <summary>Fills the screen, so that a tap anywhere goes on. Escape presses it too.</summary>
public sealed class GoOnButton : ButtonWidget
{
    // In pixels at 1280 × 720. Whoever moves farther wants to drag something, not to go on.
    const float Slip = 30;

    Vector2 _began;
    bool _isMeant;

    // When the button could not be pressed yet, the press was meant for something else.
    public override void OnPointerDown(Touch touch)
    {
        (_began, _isMeant) = (touch.Place, Interactable);
        base.OnPointerDown(touch);
    }

    public override void OnPointerClick(Touch touch)
    {
        if (_isMeant && Vector2.Distance(_began, touch.Place) <= Slip * Screen.Scale) base.OnPointerClick(touch);
    }
}
