namespace Qel.Vo;

/// <summary>Small things that birds do for no reason. They have luck of their own, so that a look at them changes nothing in the game.</summary>
static class Whims
{
    static readonly Random _luck = new();

    // The more often it stands here, the more often it is seen.
    static readonly string[] _all = ["look", "look", "look", "eat", "eat", "scratch", "scratch", "preen", "shake"];

    internal static string Next() => _all[_luck.Next(_all.Length)];

    /// <summary>Seconds until the next one.</summary>
    internal static float Pause() => 1 + 3.5f * _luck.NextSingle();
}
