namespace Qel.Vo;

/// <summary>Lets the widget grow and shrink slightly while it is shown.</summary>
public sealed class MergeActorLabelWidgetIdleAnimation : WindowAnimation
{
    const float Breath = 1.05f, BreathSeconds = .9f;

    internal SceneObject _animationRoot = null!;
    internal float _baseScale = 1;

    public override IEnumerator<Wait> AnimationIn()
    {
        Tween.KillAll(_animationRoot);
        _animationRoot.Scale = Vector3.Zero;
        if (Object.IsAwake) yield return _animationRoot.ScaleTo(_baseScale, 1).Unscaled();
        _animationRoot.ScaleTo(Breath, BreathSeconds).Ease(Ease.Linear).Swing().Unscaled();
    }

    public override IEnumerator<Wait> AnimationOut()
    {
        Tween.KillAll(_animationRoot);
        if (Object.IsAwake) yield return _animationRoot.ScaleTo(0, .5f).Unscaled();
    }
}
