namespace Qel.Vo;

/// <summary>Begins the loop of a puppet again after a random time, so that several of a kind don't move in step.</summary>
public sealed class SkeletonAnimationGauge : Component
{
    Puppet? _animation;

    /// <summary>In seconds.</summary>
    public void SetGaugePercent(float percent)
    {
        if (!_animation.IsAlive() || _animation.Playing() is not { } clip) return;
        _animation.Play(clip);
        _animation.Queue(clip, loop: true, percent);
    }

    protected override void OnStarted()
    {
        _animation = Object.Find<Puppet>();
        if (_animation?.Playing() is { } clip) SetGaugePercent(Chance.Between(0, _animation.Length(clip)));
    }
}
