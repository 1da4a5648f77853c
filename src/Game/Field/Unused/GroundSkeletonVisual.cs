namespace Qel.Vo;

/// <summary>The tile as it was, which leaves with a movement of its own.</summary>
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
