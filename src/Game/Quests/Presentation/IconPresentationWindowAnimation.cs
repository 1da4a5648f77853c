namespace Qel.Vo.UI;

public sealed class IconPresentationWindowAnimation(Picture darkBackground, SceneObject container) : WindowAnimation
{
    const float AnimTime = .4f;

    readonly float _targetAlpha = darkBackground.Alpha;

    public override IEnumerator<Wait> AnimationIn()
    {
        darkBackground.Alpha = 0;
        darkBackground.FadeTo(_targetAlpha, AnimTime * 2).Unscaled();
        yield return BounceIn(container, AnimTime, 1.15f, 1).Unscaled();
    }

    public override IEnumerator<Wait> AnimationOut()
    {
        yield return darkBackground.FadeTo(0, AnimTime * 3).Ease(Ease.OutQuint).Unscaled();
    }
}
