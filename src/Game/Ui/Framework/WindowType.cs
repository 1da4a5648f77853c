namespace Nuvi.Sketch;

public enum WindowType
{
    /// <summary>Covers the window below, which is hidden and comes back later.</summary>
    Window,

    /// <summary>Opens over the current window, which stays visible.</summary>
    Popup,

    /// <summary>Is shown at once, beside all windows, and does not wait in their queue.</summary>
    Widget,
}
