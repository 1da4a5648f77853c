using System.Net;
using Engine;
using Gaming.ClientUtilities;
using Gaming.Facade;
using Playing;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Data;
using Qel.Vo.ManagersLogic;

namespace Bench;

/// <summary>The game without window and network. It starts normally, plays a camp and saves it. Every save has a number, which is stored in both its map and its profile.</summary>
sealed class SavingGame : GameRun
{
    const int Tiles = 400, Things = 200;
    const float LongestWait = 200;                 // in frames' time: workers need longer than a frame says

    readonly List<string> _said = [];
    readonly MapData _map;

    /// <summary>Starts the game in a folder.</summary>
    internal SavingGame(string folder) : base(folder)
    {
        Start(() => new SceneObject());
        var log = Log.Handler;
        Log.Handler = (kind, text, exception) =>
        {
            if (kind != LogKind.Info && text != "Nothing found") _said.Add(exception?.Message ?? text);
            log(kind, text, exception);
        };
        HttpTransport.Answers = new NoNetwork();
        Wait(new GameInitializationSavesStage(isReload: false).ProcessStage());
        var read = RemoteSaveManager.Instance!.LoadLevel(0);
        Wait(read);
        (Loaded, _map) = (read.Result?.SaveCount ?? 0, read.Result ?? Camp());
        if (_said.Count == 0 && PlayerProfile.Instance.CampModel.CampVisitsCount != (int)Loaded)
            throw new InvalidDataException($"The map is of save {Loaded}, the profile of save {PlayerProfile.Instance.CampModel.CampVisitsCount}.");
    }

    /// <summary>The number of the save found at the start; 0 for a new game.</summary>
    internal ulong Loaded { get; }

    /// <summary>Warnings and errors since the start.</summary>
    internal IReadOnlyList<string> Said => _said;

    /// <summary>Plays and saves until the process is killed.</summary>
    internal static int Run(string folder)
    {
        using var game = new SavingGame(folder);
        Say($"loaded {game.Loaded}");
        while (true) Say($"saved {game.Save()}");

        static void Say(string line)
        {
            Console.Out.WriteLine(line);
            Console.Out.Flush();
        }
    }

    /// <summary>Saves, and returns the number of the save, or 0 when it failed.</summary>
    internal ulong Save()
    {
        var failures = _said.Count;
        PlayerProfile.Instance.CampModel.CampVisitsCount = (int)_map.SaveCount + 1;
        Wait(RemoteSaveManager.Instance!.SaveLevel(_map));
        Wait(RemoteSaveManager.Instance.SyncSaveData(true));
        return _said.Count == failures ? _map.SaveCount : 0;
    }

    void Wait(Task task)
    {
        if (!Host.RunUntil(() => task.IsCompleted, LongestWait)) throw new TimeoutException("The game hangs while it loads or saves.");
        task.GetAwaiter().GetResult();
    }

    static MapData Camp() => new()
    {
        Tiles = [.. Enumerable.Range(0, Tiles).Select(i => new TileData(default, default, default, new(i % 20, i / 20)))],
        StaticObjects = [.. Enumerable.Range(0, Things).Select(i => ActorDataCreator.GenerateStaticItemData(new(i % 20, i / 20), ActorStaticType.Stone_1))],
        DynamicObjects = [],
    };

    sealed class NoNetwork : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            throw new HttpRequestException(HttpRequestError.ConnectionError, "There is no network here.", null, HttpStatusCode.ServiceUnavailable);
    }
}
