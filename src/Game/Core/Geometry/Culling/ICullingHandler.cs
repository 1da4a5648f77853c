namespace Nuvi.Sketch;

public interface ICullingHandler
{
    bool IsVisible(Box rectangle);
}
