/*
 * Fades a picture by tweening its Alpha to endValue over the given duration.
 */
namespace Qel.Vo;

public static class SpriteMeshWrapperExtensions
{
    public static Tween DOFade(this SpriteMeshWrapper target, float endValue, float duration) =>
        Tween.Value(target, () => target.Alpha, value => target.Alpha = value, endValue, duration);
}
