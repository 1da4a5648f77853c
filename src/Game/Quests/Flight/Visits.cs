namespace Qel.Vo.UI.RewardAnimation;

/// <summary>Keeps a target on the screen until the last flight to it has ended or was cut off.</summary>
sealed class Visits(Action gone)
{
    readonly List<Tween> _expected = [];

    /// <summary>Registers the closing animation of one flight. Only the last one is played.</summary>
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
