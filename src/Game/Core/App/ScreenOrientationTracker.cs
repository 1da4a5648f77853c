namespace Qel.Utils;

/// <summary>Raises an event when the window changes between landscape and portrait.</summary>
public static class ScreenOrientationTracker
{
    enum Orientation { Landscape, Portrait }

    static Orientation _curOrientation;

    static Orientation Seen => Screen.Size.X >= Screen.Size.Y ? Orientation.Landscape : Orientation.Portrait;

    public static void Initialize()
    {
        _curOrientation = Seen;
        Track().Forget();
    }

    static async Task Track()
    {
        var change = new ScreenOrientationChangeEvent();
        while (true)
        {
            if (Seen != _curOrientation)
            {
                _curOrientation = Seen;
                change.Invoke();
            }
            await Wait.RealSeconds(.5f);
        }
    }
}
