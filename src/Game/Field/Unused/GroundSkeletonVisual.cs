namespace Qel.Vo;

/// <summary>The previous look of a tile, which leaves with an animation of its own when the tile heals.</summary>
public sealed class GroundSkeletonVisual(Puppet skeletonAnimation) : GroundVisualElementBase
{
    const string AnimationName = "animation";

    readonly Puppet _skeletonAnimation = skeletonAnimation;
    bool _isInited;

    public override IEnumerator<Wait> UpdateVisual()
    {
        if (!_isInited)
        {
            GroundVisual.VisualData.SetSkeleton(_skeletonAnimation, GroundVisual.TileObject.Data);
            _isInited = true;
        }
        else if (GroundVisual.IsWasHealed())
        {
            yield return _skeletonAnimation.Play(AnimationName);
        }
        Object.Active = false;
    }
}
