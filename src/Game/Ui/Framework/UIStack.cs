namespace Nuvi.Sketch;

public sealed class UIStack
{
    public bool IsWindowPrepared<T>() where T : Window => default;
}
