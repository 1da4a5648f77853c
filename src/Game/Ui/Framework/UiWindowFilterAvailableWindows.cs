namespace Nuvi.Sketch;

/// <summary>Lets only these windows through.</summary>
public sealed class UiWindowFilterAvailableWindows(params Type[] allowedWindows) : IUiWindowFilter
{
    public bool CanBeExecuted(Type windowType)
    {
        Log.Info($"[UIStack] processing filter {this}");
        return allowedWindows.Contains(windowType);
    }

    public override string ToString() => $"{GetType().FullName} {allowedWindows.ToElemsString()}";
}
