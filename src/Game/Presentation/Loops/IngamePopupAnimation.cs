namespace Qel.Vo;

/// <summary>Scales a popup over an object in and out. The popup starts hidden.</summary>
public sealed class IngamePopupAnimation : Component
{
    const float Seconds = .1f;

    public void Show(bool instant) => Become(1, instant);

    public void Hide(bool instant) => Become(0, instant);

    protected override void OnCreated() => Hide(instant: true);

    void Become(float size, bool instant)
    {
        Tween.KillAll(Object);
        if (instant) Object.Scale = new(size);
        else Object.ScaleTo(size, Seconds);
    }
}
