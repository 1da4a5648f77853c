namespace Qel.Vo;

public sealed class TravelWindowArguments(bool isTimerVisible) : IWindowArgs
{
    /// <summary>True during the cooldown before the next trip.</summary>
    public bool IsTimerVisible { get; } = isTimerVisible;
}
