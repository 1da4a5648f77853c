namespace Qel.Vo;

/// <summary>A time of day on the field, from 0 up to 24 hours.</summary>
public readonly struct GameTime(float hours)
{
    const float Day = 24;

    // A tiny negative value plus 24 is rounded to 24 itself, so the remainder is taken once more.
    readonly float hours = hours % Day is < 0 and var before ? (before + Day) % Day : hours % Day;

    public float Hours => hours;

    /// <summary>The share of the day that has passed, from 0 to 1.</summary>
    public float Progress => hours / Day;

    public static implicit operator float(GameTime time) => time.hours;

    public static GameTime operator +(GameTime time, float hours) => new(time.hours + hours);

    public static GameTime operator +(GameTime time, GameTime other) => new(time.hours + other.hours);
}
