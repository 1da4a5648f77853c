namespace Nuvi.Sketch;

/// <summary>Holds these windows back and lets all others through.</summary>
public sealed class UiWindowFilterSkipWindows(params Type[] windowsToSkip) : IUiWindowFilter
{
    public bool CanBeExecuted(Type windowType) => !windowsToSkip.Contains(windowType);
}
