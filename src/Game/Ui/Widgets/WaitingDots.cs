namespace Qel.Vo.UI;

/// <summary>Three dots that hop one after the other.</summary>
sealed class WaitingDots : Component
{
    const float Round = .6f, Hop = 8;

    readonly Picture[] _dots;
    Tween? _hopping;

    internal WaitingDots(uint ink)
    {
        _dots = [.. Enumerable.Range(0, 3).Select(_ => Icon(Art.ui_dot.In($".leaf{{--ink:#{ink:X6}}}"), 22))];
        Build(Row(4, [.. _dots]));
    }

    protected override void OnEnabled() => _hopping = Tween.Value(this, () => 0, Place, 1, Round).Ease(Ease.Linear).Loop().Unscaled();

    protected override void OnDisabled() => _hopping?.Kill();

    void Place(float share)
    {
        foreach (var (i, dot) in _dots.Index()) dot.Object.Position = new(0, Hop * MathF.Max(0, MathF.Sin((share - i / 6f) * MathF.Tau)), 0);
    }
}
