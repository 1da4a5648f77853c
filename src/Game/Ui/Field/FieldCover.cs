namespace Qel.Vo;

/// <summary>Lets a panel over the field take the presses on it, but not those that are meant for the field.</summary>
public sealed class FieldCover(CanvasGroup panel) : Component, IFrame
{
    const float DoubleTapSeconds = .5f;

    // In pixels at 1280 × 720.
    const float DoubleTapReach = 20;

    Vector2 _touchedAt;
    double _touchedWhen;

    // The first tap may have brought the panel between the pointer and the actor.
    bool IsSecondTapExpected => Clock.RealSeconds - _touchedWhen < DoubleTapSeconds && Vector2.Distance(Input.Pointer, _touchedAt) < DoubleTapReach * Screen.Scale;

    // Lets touches that began on the field through, so that an actor can be put down behind the panel.
    void IFrame.OnFrame()
    {
        var isFieldTouched = Input.Touches is [{ BeganOnInterface: false }, ..];
        if (isFieldTouched) (_touchedAt, _touchedWhen) = (Input.Pointer, Clock.RealSeconds);
        panel.BlocksTouches = !isFieldTouched && !IsSecondTapExpected;
    }
}
