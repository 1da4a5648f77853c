namespace Qel.Vo;

/// <summary>Lets a small thing over an object pop up and away. It begins hidden.</summary>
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
