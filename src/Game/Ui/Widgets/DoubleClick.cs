namespace Qel.Vo.UI;

/// <summary>Recognises the second click of a double click, so that it does not buy or start something twice, or take a choice back.</summary>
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
