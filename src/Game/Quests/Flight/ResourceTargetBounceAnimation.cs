namespace Game.Client.UI.AnimationBuilder;

/// <summary>Lets a counter jump.</summary>
public sealed class ResourceTargetBounceAnimation : Component
{
    internal SceneObject? _target;
    internal float _peakScale = 1.3f, _growSeconds = .2f, _shrinkSeconds = .1f;
    Sequence? _bounce;

    public Sequence? DOBounce()
    {
        if (_target == null) return null;
        _bounce?.Complete();
        return _bounce = new Sequence(_target).Append(_target.ScaleTo(_peakScale, _growSeconds)).Append(_target.ScaleTo(1, _shrinkSeconds));
    }
}
