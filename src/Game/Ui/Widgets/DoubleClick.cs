namespace Qel.Vo.UI;

/// <summary>Tells the second half of a double click, which is no second order.</summary>
public struct DoubleClick
{
    const double Seconds = .3;

    double? _last;

    public bool IsSecond()
    {
        if (_last is { } last && Clock.RealSeconds - last < Seconds) return true;
        _last = Clock.RealSeconds;
        return false;
    }
}
