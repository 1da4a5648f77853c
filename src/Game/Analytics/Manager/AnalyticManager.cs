namespace Qel.Vo;

public sealed partial class AnalyticManager : Component
{
    /// <summary>Raises it, or keeps it until tracking begins.</summary>
    public static void InvokeOrPull(AnalyticEventBase analyticEvent) { }
}
