namespace Qel.Vo;

/// <summary>Offers trips, and ends them.</summary>
public sealed class IngameActivityManager : IDisposable
{
    public void UpdateActivities() { }

    public void Dispose() { }
}
