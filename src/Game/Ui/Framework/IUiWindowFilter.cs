namespace Nuvi.Sketch;

public interface IUiWindowFilter
{
    bool CanBeExecuted(Type windowType);
}
