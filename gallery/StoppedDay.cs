using Engine;
using Qel.Vo;

namespace Gallery;

/// <summary>Stops the time of day at an hour, in every level.</summary>
sealed class StoppedDay(float hour) : Component, IFrame
{
    internal static StoppedDay? Wanted => float.TryParse(Environment.GetEnvironmentVariable("WRENFIELD_HOUR"), out var hour) ? new(hour) : null;

    public void OnFrame()
    {
        if (GameTimeSimulation.Instance is { } time) (time.flow, time.CurrentGameTime) = (false, new(hour));
    }

    protected override void OnCreated() => Object.Survives = true;
}
