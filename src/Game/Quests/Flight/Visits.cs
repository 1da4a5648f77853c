namespace Qel.Vo.UI.RewardAnimation;

/// <summary>Keeps a target on the screen until the last flight to it is over, however each of them ended.</summary>
sealed class Visits(Action gone)
{
    readonly List<Tween> _expected = [];

    /// <summary>The way out that a flight ends with.</summary>
    internal Tween EndsWith(Tween leave)
    {
        _expected.Add(leave);
        return leave.OnBegin(() =>
        {
            if (_expected.Count > 1) leave.Kill();
        }).OnEnd(() =>
        {
            if (_expected.Remove(leave) && _expected.Count == 0) gone();
        });
    }
}
