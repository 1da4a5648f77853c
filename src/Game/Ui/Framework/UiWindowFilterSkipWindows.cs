namespace Nuvi.Sketch;

/// <summary>Holds these windows back and lets all others through.</summary>
public sealed class UiWindowFilterSkipWindows(params Type[] windowsToSkip) : IUiWindowFilter
{
    public bool CanBeExecuted(Type windowType)
    {
        Log.Info($"[UIStack] processing filter {this}");
        return !windowsToSkip.Contains(windowType);
    }

    public override string ToString() => $"{GetType().FullName} {windowsToSkip.ToElemsString()}";
}
