namespace Qel.Vo;

public sealed class TravelWindowArguments(bool isTimerVisible) : IWindowArgs
{
    /// <summary>The next trip is not ready yet.</summary>
    public bool IsTimerVisible { get; } = isTimerVisible;
}
