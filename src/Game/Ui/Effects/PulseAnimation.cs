namespace Qel.Vo.UI;

/// <summary>Lets an object pulse until it is stopped.</summary>
public sealed class PulseAnimation(SceneObject pulsingTransform) : Component
{
    const float RestSeconds = .3f;

    internal float _scaleMultiplier = 1.1f, _scaleTime = 1;
    Vector3 _startScale = Vector3.One;
    Tween? _animation;

    public void Init() => _startScale = pulsingTransform.Scale;

    public void Play()
    {
        if (_animation is { IsPlaying: true }) return;
        _animation = pulsingTransform.ScaleTo(_startScale * _scaleMultiplier, _scaleTime).Swing().Unscaled();
    }

    public void Pause()
    {
        if (_animation == null) return;
        _animation.Kill();
        _animation = null;
        pulsingTransform.ScaleTo(_startScale, RestSeconds).Unscaled();
    }

    protected override void OnCreated() => Init();
}
