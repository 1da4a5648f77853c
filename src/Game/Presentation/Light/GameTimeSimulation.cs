namespace Qel.Vo;

/// <summary>Advances the time of day on the field; a day takes 24 minutes. The time is kept when the player changes places.</summary>
public sealed class GameTimeSimulation(GameTimeEmitter emitter) : SceneLookupSingleton<GameTimeSimulation>, IFrame
{
    const float MorningHour = 9;

    static float hour = MorningHour;

    internal bool flow = true;

    /// <summary>Hours per second.</summary>
    internal float speed = 1 / 60f;

    public GameTime CurrentGameTime { get; set; } = new(hour);
    public DaylightStorage DaylightStorage { get; } = new();

    void IFrame.OnFrame()
    {
        CurrentGameTime += flow ? Clock.Delta * speed : 0;
        hour = CurrentGameTime;
        emitter.Emit(CurrentGameTime);
    }
}
