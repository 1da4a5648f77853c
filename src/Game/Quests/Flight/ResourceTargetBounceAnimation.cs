namespace Game.Client.UI.AnimationBuilder;

/// <summary>Bounces the icon of a counter, with sparks.</summary>
public sealed class ResourceTargetBounceAnimation : Component
{
    const float SparkSeconds = .2f, PeakScale = 1.3f, GrowSeconds = .12f, ShrinkSeconds = .1f;

    readonly IPart _target;
    readonly Particles _sparks = new Particles { Effect = ArtEffects.Counted() }.Hidden();
    Sequence? _bounce;

    internal ResourceTargetBounceAnimation(Picture target) => _target = target.Holding([_sparks]);

    public Sequence DOBounce()
    {
        _bounce?.Complete();
        return _bounce = new Sequence(_target).OnBegin(() => _sparks.Object.Active = true)
            .Append(_target.ScaleTo(PeakScale, GrowSeconds)).Append(_target.ScaleTo(1, ShrinkSeconds))
            .Wait(SparkSeconds).OnEnd(() => _sparks.Object.Active = false);
    }
}
