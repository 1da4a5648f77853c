namespace Qel.Vo.UI;

public sealed class IconPresentationWindowAnimation(Picture darkBackground, SceneObject container) : WindowAnimation
{
    const float AnimTime = .4f;

    static readonly float[] _bounces = [1.15f, 1];
    readonly float _targetAlpha = darkBackground.Alpha;

    public override IEnumerator<Wait> AnimationIn()
    {
        (darkBackground.Alpha, container.Scale) = (0, default);
        darkBackground.FadeTo(_targetAlpha, AnimTime * _bounces.Length).Unscaled();
        foreach (var size in _bounces) yield return container.ScaleTo(size, AnimTime).Unscaled();
    }

    public override IEnumerator<Wait> AnimationOut()
    {
        yield return darkBackground.FadeTo(0, AnimTime * 3).Ease(Ease.OutQuint).Unscaled();
    }
}
