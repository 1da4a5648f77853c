namespace Nuvi.Sketch;

/// <summary>Allows only the given windows.</summary>
public sealed class UiWindowFilterAvailableWindows(params Type[] allowedWindows) : IUiWindowFilter
{
    public bool CanBeExecuted(Type windowType)
    {
        Log.Info($"[UIStack] processing filter {this}");
        return allowedWindows.Contains(windowType);
    }

    public override string ToString() => $"{GetType().FullName} {allowedWindows.ToElemsString()}";
}
