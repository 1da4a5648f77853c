using CardKingGame;
using Engine;
using Minigames.Scripts;
using Minigames.Scripts.UI;
using MiniGames.Api;
using MiniGames.UI;
using Nuvi.Sketch;
using Playing;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Configs;
using Qel.Vo.Data;
using Qel.Vo.UI;

namespace Bench;

/// <summary>Presses anything at the fair while other windows cover it, turns and days end, and he leaves and comes back. Now and then he wants a game to rest, so that he could play on.</summary>
sealed class FairVisitor(int seed) : RandomPlayer(seed, folder: null)
{
    const int PressesBetweenRests = 12, BirdPoints = 60, ManyCrystals = 500, Level = 5;

    /// <summary>Longer frames than a player's let more happen in the same time.</summary>
    const float LongFrame = 1 / 20f;

    /// <summary>Presses, one a second, after which he believes that a game is stuck.</summary>
    const int Patience = 200;

    readonly Dictionary<MinigameGroupsConfig, List<int>> _prizes = [];
    DateTimeOffset _today = new(2026, 1, 1, 18, 0, 0, TimeSpan.Zero);
    FairLedger? _ledger;

    internal enum Fault { Stuck, Prize, Crystals, Logged }

    /// <summary>Plays all four games in turn, since days go by.</summary>
    public override void Play(int presses)
    {
        Begin();
        for (var i = 1; i <= presses; i++)
        {
            Note(Act());
            Check();
            if (i % PressesBetweenRests != 0 || Rest() is not { } trouble) continue;
            Fail(Fault.Stuck, trouble);
            Begin();
        }
        End();
    }

    static PlayerProfile Player => PlayerProfile.Instance;

    /// <summary>The game that can be seen now.</summary>
    static MinigameBaseObject? Game => MiniGamesOrganizer.Instance?.Object.FindBelow<MinigameBaseObject>(asleepToo: false);

    static bool IsAtFair => UIManager.Instance.GetTopWindow() is MinigamesWindow or MinigamesRewardPopup or MinigameQuestion;

    static bool IsResting => UIManager.Instance.GetTopWindow() is MinigamesWindow && Game is { } game && game.IsGameInIdle() && Scene.All<MinigameSelector>().Exists(selector => CanPress(selector.Object.Find<Button>()!));

    // True when cards are out of place, or lie face down although they count as open.
    static bool IsInDisorder => Game is CardKingMinigameObject { Preview.Object.IsAwake: false, _board: var board } game
        && game.Object.All<CardView>().Any(card => card.Object.Position.Length() > 1 || board.Model.CardsOnBoard.Contains(card.Model) && card.IsUp != IsOpen(board, card.Model));

    static bool IsOpen(GameBoardController board, CardModel card) => board.Model.IsFirstOpen || card.IsRewardReceived || board.TemporarilyOpenCards.Contains(card);

    // Goes on where the program has ended, after some time.
    void Begin(TimeSpan later = default)
    {
        if (IsRunning) _today = Host.Now + later;
        Begin(() => new FieldHost(), _today);
        Host.FrameSeconds = LongFrame;
        Host.WaitFor(() => PlayerProfile.IsConfigurated, 60);
        Player.TutorialModel.LearnAll();
        Player.RateUsModel.IsRated = true;
        Player.CampModel.BirdPointModel.BirdPoints = Player.CampModel.BirdPointModel.MaxBirdPower = BirdPoints;
        Host.WaitFor(() => FieldHost.IsPlayable, 60);
        ChangeTable();
        (_ledger ??= new()).Follow();
    }

    // Places take long to open, so he seldom leaves the camp or the program.
    string Act() => Luck.Next(60) switch
    {
        0 => Restart(),
        1 => Kill(),
        2 or 3 => Leap(),
        4 or 5 => ChangePurse(),
        6 => Escape(),
        7 => PressAnywhere(),
        < 16 => Wait(),
        _ when UIManager.Instance.GetTopWindow() is GameSceneUI && Luck.Next(8) == 0 => Travel(),
        _ => GoOn(Luck.Next(15)),
    };

    // Presses at the fair, or goes there.
    string GoOn(int tries) => UIManager.Instance.GetTopWindow() switch
    {
        _ when IsAtFair => PressAtFair(),
        GameSceneUI when !GameLevelManager.IsCamp() => Travel(),
        GameSceneUI when Scene.First<MinigameButton>()?.Object.Find<Button>() is { } fair && CanPress(fair) => Press(fair),
        _ => Close(tries),
    };

    // Mostly stays with the game that is open, and prefers large buttons, since they lead on. The small ones explain something.
    string PressAtFair()
    {
        var isPlaying = UIManager.Instance.GetTopWindow() is MinigamesWindow && Game is { Preview.Object.IsAwake: false } && Luck.Next(6) > 0;
        var buttons = (isPlaying ? Game!.Object.All<Button>(asleepToo: false) : Scene.All<Button>()).Where(CanPress).ToArray();
        return buttons.Length == 0 ? Wait() : Press(Luck.GetItems(buttons, 3).MaxBy(button => SizeOf(button.Object.Rect.WorldArea))!);

        static float SizeOf(Box area) => (area.Max.X - area.Min.X) * (area.Max.Y - area.Min.Y);
    }

    // Comes back a moment before the day or the turn ends, so that he plays meanwhile.
    string Leap()
    {
        var seconds = Player.StatisticsModel.TimeToNextDay;
        if (Player.MinigamesModel.ActiveGame is { } turn) seconds = Math.Min(seconds, turn.DurationSecondsLeft);
        if ((seconds -= Luck.Next(1, 8)) < 1) return Wait();
        Host.Now += TimeSpan.FromSeconds(seconds);
        return $"comes back after {TimeSpan.FromSeconds(seconds)}";
    }

    string ChangePurse()
    {
        var crystals = Luck.Next(3) == 0 ? 0 : ManyCrystals;
        Player.ResourcesModel[ResourceType.Crystal] = crystals;
        return $"has {crystals} crystals";
    }

    // A table from outside can lack prizes, until the game starts with another one. Then no new game can begin.
    void ChangeTable()
    {
        foreach (var row in MinigameGroupsConfigStorage.Instance.GetGroups()) _prizes.TryAdd(row, row.Drop_ID);
        var isShort = Luck.Next(5) == 0;
        foreach (var (row, prizes) in _prizes) row.Drop_ID = isShort ? [] : prizes;
        if (isShort) Note("finds no prizes in the table");
    }

    string Restart()
    {
        var hours = Luck.Next(3) == 0 ? Luck.Next(100) : 0;
        Begin(TimeSpan.FromHours(hours));
        return $"starts the game again after {hours} hours";
    }

    // What was done since the last save is lost, and with it what the ledger knows.
    string Kill()
    {
        Host.WaitFor(() => Scene.First<SaveListenerBase>() is { IsReadyToSave: true }, 60);
        var files = PlayedGame.Files();
        _today = Host.Now;
        End();
        PlayedGame.PutBack(files);
        _ledger?.Dispose();
        _ledger = null;
        Begin();
        return "starts the game again after it was killed";
    }

    string Travel()
    {
        var place = GameLevelManager.IsCamp() ? Level : GameLevelManager.CampLevelID;
        var way = FieldHost.GoTo(place);
        Host.WaitFor(() => way.IsCompleted, 60);
        return $"goes to place {place}";
    }

    void Check()
    {
        TellErrors(Fault.Logged);
        foreach (var wrong in _ledger!.WrongPrizes()) Fail(Fault.Prize, wrong);
        foreach (var waste in _ledger.WastedCrystals()) Fail(Fault.Crystals, waste);
    }

    // Lets the fair show everything, until a game lies ready. Returns what is wrong with it, or null.
    string? Rest()
    {
        Host.Run(1);
        for (var tries = 0; tries < Patience; tries++)
        {
            if (IsResting) return IsInDisorder ? "cards lie in disorder" : null;
            var did = IsAtFair ? PressInTurn(tries) : GoOn(tries);
            // What has led here says more than all the tries.
            if (tries < PressesBetweenRests) Note(did);
            Host.Run(1);
            Check();
        }
        return $"{Game?.GameId ?? "the fair"} is stuck, with {UIManager.Instance.GetTopWindow()?.GetType().Name ?? "no window"} on top";
    }

    // Presses only the game and its questions, since a game that is stuck can be well again after another window.
    string PressInTurn(int tries)
    {
        var part = UIManager.Instance.GetTopWindow() is MinigamesWindow ? Game?.Object : UIManager.Instance.GetTopWindow()!.Object;
        var buttons = part?.All<Button>(asleepToo: false).Where(CanPress).ToList() ?? [];
        return buttons.Count == 0 ? PressAnywhere() : Tap(buttons[tries % buttons.Count]);
    }

    protected override bool IsExpected(string error) => error.StartsWith("There is no enought avaliable rewards", StringComparison.Ordinal);
}
