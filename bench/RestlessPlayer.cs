using System.Numerics;
using Engine;
using KAdsKitSdk;
using KRV;
using LocalServices.Accounts;
using LocalServices.Ads;
using LocalServices.Analytics;
using LocalServices.Device;
using Nuvi.Sketch;
using Playing;
using Qel.Events;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Configs;
using Qel.Vo.Data;
using Qel.Vo.Energy;
using Qel.Vo.Events;
using Qel.Vo.Quests;
using Qel.Vo.UI;

namespace Bench;

/// <summary>Presses any button that can be seen, while hours pass and quests, levels and trips end. Now and then he wants to get back to the field, and must be able to.</summary>
sealed class RestlessPlayer : RandomPlayer
{
    const int PressesBetweenReturns = 25;

    /// <summary>Presses, one a second, after which he believes that there is no way back.</summary>
    const int Patience = 300;

    // Points of the screen at which a touch could reach the field.
    const int Columns = 32, Rows = 18;

    readonly RandomHands _hands;
    DateTimeOffset _today;
    int _won;

    /// <summary>Goes on with the game in this folder, at the time at which it was made. The same seed presses the same buttons.</summary>
    public RestlessPlayer(int seed, string folder) : base(seed, folder)
    {
        _hands = new(this, seed);
        _today = File.GetLastWriteTimeUtc(At("remote_config.json"));
        KAdsBase.Platform = new PlayedAds();
        ISocialLogin.Services[RemoteSaveManager.SaveOrigin.Facebook] = new NamedAccounts();
        IDevice.Service = new ThisComputer(At("cloud"), new CountedEvents(At("events.log")));
    }

    internal enum Fault { Stuck, Hidden, Lost, Logged }

    /// <summary>Starts the game, and ends it after this many presses. When there is no way back to the field, starts it again.</summary>
    public override void Play(int presses)
    {
        Begin();
        for (var i = 1; i <= presses; i++)
        {
            Note(Act());
            // What the press has closed is gone in the next frame.
            Host.Run();
            if (HiddenButtons.Find(Luck, place => Host.Point(place, false)) is { } hidden) Fail(Fault.Hidden, hidden);
            TellErrors(Fault.Logged);
            if (i % PressesBetweenReturns != 0 || TryReturn()) continue;
            Fail(Fault.Stuck, $"no way back to the field from {UIManager.Instance.GetTopWindow()?.GetType().Name ?? "no window"} in place {GameLevelManager.CurLevelID}");
            Begin();
        }
        End();
    }

    static PlayerProfile Player => PlayerProfile.Instance;

    // True when a touch would reach the field. A lesson leaves only a part of it open.
    static bool IsOnField => UIManager.Instance.GetTopWindow() is GameSceneUI
        && Enumerable.Range(0, Columns * Rows).Any(i => Input.HitsAt(Screen.Size * new Vector2((i % Columns + .5f) / Columns, (i / Columns + .5f) / Rows)) is [] or [{ Canvas: null }, ..]);

    // False while a place opens, and after a level is won.
    static bool IsPlaying => GameLevelManager.CurrentMapData != null && !GameplayLockController.IsLocked(GameLock.Gameplay);

    void Begin()
    {
        if (IsRunning) _today = Host.Now;
        Begin(GameContent.Start, _today);
        _won = 0;
        this.On<OnLevelCompleteEvent>(_ => _won = GameLevelManager.CurLevelID);
        this.On<SceneContextEvent>(e =>
        {
            if (e is { CurContextState: SceneContextEvent.ContextState.Initialization, CurContextScene: ActiveScene.GameScene }) CheckWin();
        });
        TryReturn();
    }

    // Called when another place opens, since a level counts only when the player leaves it.
    void CheckWin()
    {
        if (_won > Player.LevelsModel.LastCompletedLevel) Fail(Fault.Lost, $"level {_won} was won and does not count");
        _won = 0;
    }

    string Act() => Luck.Next(20) switch
    {
        < 10 => PressButton(),
        10 => Escape(),
        11 => PressAnywhere(),
        12 when IsOnField => PlayField(),
        13 => Leap(),
        14 when IsPlaying => ReachGoal(),
        15 when IsPlaying => Earn(),
        16 when IsPlaying && GameLevelManager.IsCampOrInGameActivity() => Travel(),
        17 when GameLevelManager.IsCamp() && IsOnField => SetOut(),
        _ => Wait(),
    };

    string PlayField()
    {
        _hands.Play(2);
        return "plays on the field";
    }

    // Comes back mostly after some hours, and sometimes after days, so that trips end and new ones are offered.
    string Leap()
    {
        var time = TimeSpan.FromMinutes(Luck.Next(1, Luck.Next(4) == 0 ? 5000 : 300));
        Host.Now += time;
        return $"comes back after {time}";
    }

    string ReachGoal()
    {
        var goals = MonthPlayer.Goals.FindAll(goal => !goal.IsComplete && !goal.IsTimer);
        if (goals.Count == 0) return Wait();
        var reached = goals[Luck.Next(goals.Count)];
        reached.AddProgress(reached.NeedProgress - reached.CurProgress);
        return $"reaches goal {reached.ID}";
    }

    string Earn()
    {
        foreach (var resource in (ResourceType[])[ResourceType.Coin, ResourceType.Stone, ResourceType.Crystal]) Player.ResourcesModel.AddResource(new(resource, 50));
        EnergyManager.Instance!.CurEnergy += 5;
        Player.CampModel.BirdPointModel.BirdPoints += Luck.Next(30);
        return "earns";
    }

    string SetOut()
    {
        if (!LevelSettingsStorage.Instance.Exists(Player.LevelsModel.CurrentLevel)) return Wait();
        SceneManager.LoadScene(new LoadingGameSceneBehaviour(Player.LevelsModel.CurrentLevel, ExitLevelState.None)).Forget();
        return $"sets out for level {Player.LevelsModel.CurrentLevel}";
    }

    // Sets out for the trip that is offered, or goes a long way on its prize road. A trip begins a moment after the last thing was handed in, whatever is open then.
    string Travel()
    {
        if (Player.IngameActivityModel.CurrentIngameActivity is not { } trip) return Wait();
        if (!trip.IsTradeDone())
        {
            MonthPlayer.Pack(trip);
            trip.OpenIngameActivityLevel();
            return $"sets out for {trip.ActivityType}";
        }
        var points = trip.Road[^1].FreeConfig.points / 4;
        Player.ResourcesModel.AddResource(new(IngameActivityHelper.GetIngameActivityProgressType(trip), points));
        return $"earns {points} points on {trip.ActivityType}";
    }

    bool TryReturn()
    {
        for (var tries = 0; tries < Patience; tries++)
        {
            if (IsOnField) return true;
            Note(Close(tries));
            Host.Run(1);
        }
        return false;
    }
}
