namespace Nuvi.Sketch;

/// <summary>Lets only these windows through.</summary>
public sealed class UiWindowFilterAvailableWindows(params Type[] allowedWindows) : IUiWindowFilter
{
    public bool CanBeExecuted(Type windowType) => allowedWindows.Contains(windowType);
}
