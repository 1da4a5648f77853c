namespace Qel.Vo;

/// <summary>Restarts the loop of a puppet after a random time, so that equal puppets do not move in step.</summary>
public sealed class SkeletonAnimationGauge : Component
{
    Puppet? _animation;

    /// <summary>In seconds, despite the name.</summary>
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
