namespace Qel.Vo;

/// <summary>Random small clips of standing birds. They have their own random numbers, so that they do not change the results of the game.</summary>
static class Whims
{
    static readonly Random _luck = new();

    // Repeated entries are played more often.
    static readonly string[] _all = ["look", "look", "look", "eat", "eat", "scratch", "scratch", "preen", "shake"];

    internal static string Next() => _all[_luck.Next(_all.Length)];

    /// <summary>Seconds until the next clip.</summary>
    internal static float Pause() => 1 + 3.5f * _luck.NextSingle();
}
