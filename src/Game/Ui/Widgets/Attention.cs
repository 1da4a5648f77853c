namespace Qel.Vo.UI;

static class Attention
{
    /// <summary>Enlarges a part for a moment, to draw attention to it.</summary>
    internal static Sequence Spring(this IPart part, float delay = 0) =>
        new Sequence(part).Unscaled().Delay(delay).Append(part.ScaleTo(1.15f, .12f)).Append(part.ScaleTo(1, .25f).Ease(Ease.OutBack));
}
