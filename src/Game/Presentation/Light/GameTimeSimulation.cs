namespace Qel.Vo;

/// <summary>Lets a day pass on the field in 24 minutes. The player takes the hour along from place to place.</summary>
public sealed class GameTimeSimulation(GameTimeEmitter emitter) : SceneLookupSingleton<GameTimeSimulation>, IFrame
{
    const float MorningHour = 9;

    static float hour = MorningHour;

    internal bool flow = true;

    /// <summary>Hours in a second.</summary>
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
