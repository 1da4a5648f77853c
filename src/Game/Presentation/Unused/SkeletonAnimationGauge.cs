namespace Qel.Vo;

/// <summary>Restarts the loop of a puppet after a random time, so that equal puppets do not move in step.</summary>
public sealed class SkeletonAnimationGauge : Component
{
    Puppet? _animation;

    public void RestartAfter(float seconds)
    {
        if (!_animation.IsAlive() || _animation.Playing() is not { } clip) return;
        _animation.Play(clip);
        _animation.Queue(clip, loop: true, seconds);
    }

    protected override void OnStarted()
    {
        _animation = Object.Find<Puppet>();
        if (_animation?.Playing() is { } clip) RestartAfter(Chance.Between(0, _animation.Length(clip)));
    }
}
