namespace Nuvi.Sketch;

public enum WindowType
{
    Window,
    Popup,
    Widget,
}
