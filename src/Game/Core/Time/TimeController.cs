namespace Qel.Utils;

/// <summary>The game's clock: Unix seconds, the player's time zone, and whether gameplay stands still.</summary>
public static class TimeController
{
    public const int Day = 86400;
    public const int Hour = 3600;
    public const int Seconds = 60;

    public enum TimeFormat { Hours, Minutes, HoursMinutes, DependsOnTime, DependsOnTimeClamped }

    /// <summary>Seconds from UTC, as measured when the player began.</summary>
    public static int TimeZoneOffset { get; set; }

    /// <summary>The field, its camera and its touches stand still. Ordered work, routines and tweens go on.</summary>
    public static bool IsGameplayPaused { get; set; }

    public static int Timestamp => (int)Clock.Real.GetUtcNow().ToUnixTimeSeconds();
    public static long TimestampMS => Clock.Real.GetUtcNow().ToUnixTimeMilliseconds();
    public static int LocalTimestamp => UtcToLocalTime(Timestamp);
    public static int TodayTimestamp => (int)LocalLastMidnightTimestamp;
    public static long LocalLastMidnightTimestamp => Timestamp / Day * Day;
    public static bool IsPausedTime => Clock.Stopped;
    public static int SecondTickScaled => 1;

    public static void Init() { }

    /// <summary>Subtracts: turns a UTC midnight into the moment of the local one. Not for showing a clock.</summary>
    public static int UtcToLocalTime(int utcTime) => utcTime - TimeZoneOffset;

    public static int ToTimestamp(DateTime dateTime) => (int)(dateTime - DateTime.UnixEpoch).TotalSeconds;

    public static DateTime TimestampToDateTime(int timestamp) => DateTime.UnixEpoch.AddSeconds(timestamp);

    public static int TimestampLeft(int targetTimestamp) => targetTimestamp - Timestamp;

    public static bool TimesUp(int targetTimestamp) => TimestampLeft(targetTimestamp) < 1;

    public static void PauseTime() { }

    public static void ResumeTime() { }

    public static string SecondsToString(float seconds, TimeFormat format) => "";

    public static string SecondsToHMSString(float seconds, TimeFormat format) => "";

    public static string SecondsToComponentsString(float seconds) => "";
}
