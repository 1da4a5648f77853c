namespace Qel.Utils;

/// <summary>The game's clock: Unix time in seconds, the player's time zone, and the pause of gameplay.</summary>
public static class TimeController
{
    public const int Day = 86400;
    public const int Hour = 3600;
    public const int Seconds = 60;

    public enum TimeFormat { Hours, Minutes, HoursMinutes, DependsOnTime, DependsOnTimeClamped }

    /// <summary>Seconds between local time and UTC, as measured when the player first started the game.</summary>
    public static int TimeZoneOffset { get; set; }

    /// <summary>Pauses the field, its camera and its touches. Tasks, routines and tweens continue.</summary>
    public static bool IsGameplayPaused { get; set; }

    public static int Timestamp => (int)Clock.Real.GetUtcNow().ToUnixTimeSeconds();
    public static long TimestampMS => Clock.Real.GetUtcNow().ToUnixTimeMilliseconds();
    public static int LocalTimestamp => UtcToLocalTime(Timestamp);
    public static int TodayTimestamp => (int)LocalLastMidnightTimestamp;
    public static long LocalLastMidnightTimestamp => Timestamp / Day * Day;
    public static bool IsPausedTime => Clock.Stopped;

    /// <summary>The seconds that one tick adds to timers.</summary>
    public static int SecondTickScaled => 1;

    public static void Init() => OpenScene.Place(new TimeTickBehaviour { Object = { Name = "TimeTicker", Survives = true } });

    /// <summary>Subtracts the offset, which turns a UTC midnight into the time stamp of the local midnight. Not suitable for showing a clock.</summary>
    public static int UtcToLocalTime(int utcTime) => utcTime - TimeZoneOffset;

    public static int ToTimestamp(DateTime dateTime) => (int)(long)(dateTime - DateTime.UnixEpoch).TotalSeconds;

    public static DateTime TimestampToDateTime(int timestamp) => DateTime.UnixEpoch.AddSeconds(timestamp);

    public static int TimestampLeft(int targetTimestamp) => targetTimestamp - Timestamp;

    public static bool TimesUp(int targetTimestamp) => TimestampLeft(targetTimestamp) < 1;

    /// <summary>Calls are not counted: one ResumeTime ends any number of them.</summary>
    public static void PauseTime()
    {
        Log.Info("Pause Time");
        Clock.Stopped = true;
        new TimePausedEvent().Invoke();
    }

    public static void ResumeTime()
    {
        Log.Info("Resume Time");
        Clock.Stopped = false;
        new TimeResumedEvent().Invoke();
    }

    /// <summary>Formats a duration as digits: 01:02:05.</summary>
    public static string SecondsToString(float seconds, TimeFormat format)
    {
        var time = Duration(seconds);
        return format switch
        {
            TimeFormat.Hours => Hours(),
            TimeFormat.Minutes => Minutes(),
            TimeFormat.HoursMinutes or TimeFormat.DependsOnTime => time.TotalHours < 1 ? Minutes() : Hours(),
            _ => "--:--:--",
        };

        string Hours() => $"{(int)time.TotalHours:D2}:{time.Minutes:D2}:{time.Seconds:D2}";
        string Minutes() => $"{(int)time.TotalMinutes:D2}:{time.Seconds:D2}";
    }

    /// <summary>Formats a duration with units in the player's language.</summary>
    public static string SecondsToHMSString(float seconds, TimeFormat format)
    {
        var time = Duration(seconds);
        // Each unit's text begins with the space that separates it.
        return (format switch
        {
            TimeFormat.Hours => HoursPart((int)time.TotalHours) + MinutesPart() + SecondsPart(),
            TimeFormat.Minutes => MinutesPart() + SecondsPart(),
            TimeFormat.HoursMinutes => (time.TotalHours >= 1 ? HoursPart((int)time.TotalHours) : "") + MinutesPart() + SecondsPart(),
            TimeFormat.DependsOnTime => string.Concat(Parts()),
            TimeFormat.DependsOnTimeClamped => string.Concat(Parts().Take(2)),
            _ => "",
        }).TrimStart();

        IEnumerable<string> Parts()
        {
            if (time.TotalDays >= 1) yield return Part("[time_d]", (int)time.TotalDays);
            if (time.TotalHours >= 1) yield return HoursPart(time.Hours);
            if (time.TotalMinutes >= 1) yield return MinutesPart();
            yield return SecondsPart();
        }

        string HoursPart(int hours) => Part("[time_h]", hours);
        string MinutesPart() => Part("[time_m]", time.Minutes);
        string SecondsPart() => Part("[time_s]", time.Seconds);
    }

    /// <summary>Like SecondsToHMSString, but without leading zeros and without parts that are zero.</summary>
    public static string SecondsToComponentsString(float seconds)
    {
        var time = Duration(seconds);
        return string.Concat(Parts()).TrimStart();

        IEnumerable<string> Parts()
        {
            if (time.TotalDays >= 1) yield return Part("[time_d]", (int)time.TotalDays, "0");
            if (time.Hours > 0) yield return Part("[time_h]", time.Hours, "0");
            if (time.Minutes > 0) yield return Part("[time_m]", time.Minutes, "0");
            if (time.Seconds > 0) yield return Part("[time_s]", time.Seconds, "0");
        }
    }

    // Overdue times are shown as zero.
    static TimeSpan Duration(float seconds) => TimeSpan.FromSeconds(Math.Max(0, seconds));

    static string Part(string key, int number, string digits = "00") => LocalizationManager.Instance.Translate(key, number.ToString(digits));
}
