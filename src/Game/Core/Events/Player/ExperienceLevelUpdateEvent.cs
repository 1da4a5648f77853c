namespace Qel.Vo.Events.Game;

public sealed class ExperienceLevelUpdateEvent(int previousLevel, int currentLevel) : EventBase
{
    public int PreviousLevel { get; } = previousLevel;
    public int CurrentLevel { get; } = currentLevel;
}
