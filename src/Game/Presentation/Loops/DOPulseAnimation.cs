namespace Qel.Vo;

/// <summary>Lets a card grow and shrink until it is stopped, also while the game time is paused.</summary>
public sealed class DOPulseAnimation : Component
{
    const float PulseDelta = .06f, PulseDuration = .5f;

    Vector3 _baseScale;

    public void Play()
    {
        Stop();
        Object.ScaleTo(_baseScale + new Vector3(PulseDelta), PulseDuration).Ease(Ease.Linear).Swing().Unscaled();
    }

    public void Stop()
    {
        Tween.KillAll(Object);
        Object.Scale = _baseScale;
    }

    protected override void OnCreated() => _baseScale = Object.Scale;

    protected override void OnDisabled() => Stop();
}
