namespace Nuvi.Sketch;

/// <summary>Blocks the given windows and allows all others.</summary>
public sealed class UiWindowFilterSkipWindows(params Type[] windowsToSkip) : IUiWindowFilter
{
    public bool CanBeExecuted(Type windowType)
    {
        Log.Info($"[UIStack] processing filter {this}");
        return !windowsToSkip.Contains(windowType);
    }

    public override string ToString() => $"{GetType().FullName} {windowsToSkip.ToElemsString()}";
}
