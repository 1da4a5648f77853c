using System.Diagnostics;
using System.Globalization;
using Engine;
using Gaming.ClientUtilities;
using KRV;
using LocalServices.Cloud;
using LocalServices.Configuration;
using Playing;
using Qel.Events;
using Qel.Vo;
using Qel.Vo.Configs;
using Qel.Vo.Events;

namespace Bench;

/// <summary>Starts the game in its own process as a player does, prints how long each step took, and ends.</summary>
sealed class StartingGame : Component, IFrame
{
    double _covered;
    bool _isCovering;

    static double Now => (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds;

    /// <summary>Starts as a new player who has accepted the terms and plays as a guest.</summary>
    internal static int Run(string folder)
    {
        using var run = new GameRun(folder);
        App.CacheFolder = Directory.CreateDirectory(GameRun.At("cache")).FullName;
        GameRun.AcceptTerms();
        return new DesktopHost("Measuring").Run(() =>
        {
            var game = GameContent.Start();
            game.Add(new StartingGame());
            return game;
        });
    }

    // Sums up the cover's animation, which takes its time whatever is loaded behind it.
    public void OnFrame()
    {
        var isCovering = LevelLoadingScreen.Instance is { IsAnimating: true };
        if (isCovering) _covered += Clock.RealDelta * 1000;
        if (_isCovering && !isCovering) Say("covered", _covered);
        _isCovering = isCovering;
    }

    protected override void OnCreated()
    {
        Object.Survives = true;
        this.On<OnLevelLoaded>(_ =>
        {
            Say("playable", Now - _covered - 1000);
            App.Quit();
        });
        Run(TellPicture());
    }

    static IEnumerator<Wait> TellPicture()
    {
        yield return Wait.EndOfFrame;
        Say("picture", Now);
    }

    static void Say(string what, double milliseconds)
    {
        Console.Out.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{what} {milliseconds:0}"));
        Console.Out.Flush();
    }
}
