namespace Qel.Vo;

/// <summary>A picture with a light behind it. If the picture is hidden, the light starts or stops when it is shown.</summary>
public abstract class ShiningPicture : Component
{
    const float FadeSeconds = .3f, LeastSeconds = 1;

    readonly CanvasGroup _group = new() { Alpha = 0 };
    float? _needPlayEffect, _needStopEffect;

    private protected ShiningPicture(Effect effect) => Light = Piece(new Particles { Effect = effect }).At(Centre).With(_group).Hidden();

    private protected SceneObject Light { get; }

    public void PlayEffect(float delay)
    {
        if (Object.IsAwake) Run(Play(delay));
        else _needPlayEffect = delay;
    }

    /// <summary>Fades out the light after it was visible for a moment.</summary>
    public void StopEffect(float delay)
    {
        if (Object.IsAwake) Run(Stop(delay));
        else _needStopEffect = delay;
    }

    public void SetEffectState(bool isActive) => Light.Active = isActive;

    protected override void OnEnabled()
    {
        if (_needPlayEffect is { } play) Run(Play(play));
        if (_needStopEffect is { } stop) Run(Stop(stop));
        (_needPlayEffect, _needStopEffect) = (null, null);
    }

    IEnumerator<Wait> Play(float delay)
    {
        yield return Wait.RealSeconds(delay);
        _group.Alpha = 1;
        SetEffectState(true);
    }

    IEnumerator<Wait> Stop(float delay)
    {
        yield return Wait.RealSeconds(delay);
        yield return Wait.Seconds(LeastSeconds);
        yield return _group.FadeTo(0, FadeSeconds);
        SetEffectState(false);
    }
}
