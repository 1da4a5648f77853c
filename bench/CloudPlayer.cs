using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Text.Json;
using Engine;
using Gaming.ClientUtilities;
using Playing;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Data;
using Qel.Vo.ManagersLogic;
using SaveOrigin = Qel.Vo.RemoteSaveManager.SaveOrigin;

namespace Bench;

/// <summary>
/// Plays on three computers with one cloud: signs in and out, chooses which game goes on, and loses the network or the power at any request.
/// Each deed sets a bit of a number in the profile, so that a save tells what was done in its game.
/// </summary>
sealed class CloudPlayer : IDisposable
{
    const int Steps = 25;

    // Each request ends within four seconds, and a step has a few of them.
    static readonly TimeSpan _patience = TimeSpan.FromMinutes(2);

    static readonly string[] _accounts = ["Ann", "Bob"];

    readonly string _folder = Directory.CreateTempSubdirectory("wrenfield-").FullName;
    readonly Random _luck;
    readonly WeakNetwork _network;
    readonly Computer[] _computers;
    readonly List<string> _story = [];
    readonly Dictionary<string, (DateTime Time, ulong Deeds)> _read = [];
    Dictionary<string, ulong> _cloud = [];
    Computer _here;
    GameRun? _run;
    ulong _replaced;
    int _deeds;
    bool _isFree, _isAsked, _isReloading;

    /// <summary>The same seed does the same.</summary>
    internal CloudPlayer(int seed)
    {
        (_luck, _network) = (new(seed), new(Cloud));
        _computers = [.. new[] { "desk", "sofa", "train" }.Select(name => new Computer(name, Path.Combine(_folder, name)))];
        _here = _computers[0];
        ISocialLogin.Services[SaveOrigin.Facebook] = new Account(() => _accounts[_luck.Next(_accounts.Length)]);
        RemoteSaveHelper.IsPlayerFree = () => _isAsked = _isFree;
        RemoteSaveHelper.ChooseSave = Choose;
        // Stands for the program's start after a change of games, which Settle carries out.
        Store.Add(new Dictionary<string, Func<SceneObject>> { [ReloadingGameWithReset.LoadingScene] = () => { _isReloading = true; return new(); } });
    }

    /// <summary>Deeds that were lost without a question.</summary>
    internal int Losses { get; private set; }

    /// <summary>Questions about a game that had nothing new.</summary>
    internal int NeedlessQuestions { get; private set; }

    /// <summary>What he did, and what came of it.</summary>
    internal IReadOnlyList<string> Story => _story;

    static RemoteSaveManager Saves => RemoteSaveManager.Instance!;
    static bool IsSignedIn => Saves.IsAutenticated(SaveOrigin.Facebook);
    static ulong Deeds { get => DeedsIn(PlayerProfile.Instance); set => PlayerProfile.Instance.AnalyticModel.CampMilliseconds = (long)value; }

    string Cloud => Path.Combine(_folder, "cloud");

    public void Dispose()
    {
        _run?.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    internal void Play()
    {
        Try(Start);
        for (var i = 0; i < Steps; i++)
        {
            _network.ChangeWeather(_luck);
            Try(Act);
        }
    }

    // Starts the computer again, until its power lasts.
    void Try(Action action)
    {
        try
        {
            action();
            Settle();
        }
        catch (PowerFailure)
        {
            Tell("has no power");
            _run!.Dispose();
            _network.Restart();
            Try(Start);
        }
    }

    void Act()
    {
        switch (_luck.Next(10))
        {
            case < 6: PlayOn(); break;
            case < 8: ChangeComputers(); break;
            default: if (IsSignedIn) SignOut(); else SignIn(); break;
        }
    }

    void PlayOn()
    {
        Do();
        Save();
        Tell("is played on");
    }

    void ChangeComputers()
    {
        _run!.Dispose();
        _here = _computers[_luck.Next(_computers.Length)];
        Start();
    }

    void SignIn()
    {
        if (_luck.Next(2) == 0) Do();
        if (LogIn()) Wait(SceneManager.LoadScene(new ReloadingGameWithReset()));
    }

    void SignOut()
    {
        if (_luck.Next(2) == 0) Do();
        var deeds = Deeds;
        Wait(Saves.GetOrigin(SaveOrigin.Facebook)!.Clear());
        Tell(_isReloading ? "signs out" : "cannot sign out");
        if (!_isReloading) return;
        if (!ReadCloud().Values.Any(saved => (deeds & ~saved) == 0)) Lose(deeds, "the sign-out");
        _here.Deeds = 0;
    }

    void Start()
    {
        _run = new(_here.Folder);
        (HttpTransport.Answers, _isFree, _isAsked, _isReloading) = (_network, false, false, false);
        _network.Connect(_here.Folder);
        AnalyticLoadFlowEvent.Begins = step => { if (step == AnalyticLoadFlowEvent.Step.SavesInitialFlush) BeginGame(); };
        _run.Start(() => new SceneObject());
        if (!File.Exists(GameRun.At("user.save")) && _luck.Next(2) == 0) SignInFirst();
        Wait(new GameInitializationSavesStage(isReload: false).ProcessStage());
        Tell("starts");
        CheckDeeds();
    }

    // Takes over the game of an account, as the first window of a new computer offers.
    void SignInFirst()
    {
        ManagersLocator.Add<RemoteSaveManager>();
        Wait(Saves.Configurate());
        LogIn();
    }

    bool LogIn()
    {
        bool? isDone = null;
        Saves.StartLoginWithOrigin(SaveOrigin.Facebook, result => isDone = result);
        Wait(() => isDone != null);
        _story.Add($"{_here.Name} {(isDone!.Value ? "signs in" : "does not sign in")}");
        return isDone.Value;
    }

    // Lets him answer an open question, and the chosen game start.
    void Settle()
    {
        _isFree = true;
        _run!.Host.Run();
        Wait(() => !_isAsked || !IsAsking(Saves));
        _isFree = false;
        Wait(Saves.WaitForSync());
        if (_isReloading) Reload();
        CheckCloud();
    }

    void Reload()
    {
        _isReloading = false;
        Wait(new GameInitializationSavesStage(isReload: true).ProcessStage());
        BeginGame();
        Tell("starts another game");
        CheckDeeds();
        Save();
        Settle();
    }

    // Two new games differ.
    void BeginGame()
    {
        if (Deeds == 0) Do();
    }

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_isAsking")]
    static extern ref bool IsAsking(RemoteSaveManager saves);

    void Do()
    {
        Deeds |= 1ul << _deeds++;
        Saves.RemoteSaveData!.NoteDeed();
    }

    void Save()
    {
        Wait(Saves.SyncSaveData(true));
        _here.Deeds = Deeds;
    }

    async Task<bool?> Choose(RemoteSaveData cloud)
    {
        var there = DeedsIn((await cloud.ParsePlayerProfile())!);
        bool? isCloud = _luck.Next(5) switch { 0 => null, < 3 => true, _ => false };
        Tell($"asks about {Text(there)}, and goes on with {isCloud switch { null => "neither", true => "that", false => "its own" }}");
        // The cloud may also lack what he has given up on another computer, and then the question is a new one.
        if ((there & ~Deeds) == 0 && (Deeds & ~there & _replaced) == 0)
        {
            NeedlessQuestions++;
            _story.Add("   FAULT: the question was for nothing");
        }
        // His answer is a touch.
        Saves.RemoteSaveData!.NoteDeed();
        if (isCloud == true) _here.Deeds &= there;
        if (isCloud == false) _replaced |= there & ~Deeds;
        _isAsked = false;
        return isCloud;
    }

    void CheckDeeds()
    {
        if ((_here.Deeds & ~Deeds) is not 0 and var lost) Lose(lost, _here.Name);
        _here.Deeds = Deeds;
    }

    void CheckCloud()
    {
        var cloud = ReadCloud();
        foreach (var (save, deeds) in _cloud)
            if ((deeds & ~cloud.GetValueOrDefault(save) & ~_replaced) is not 0 and var lost) Lose(lost, "the cloud");
        _cloud = cloud;
    }

    void Lose(ulong deeds, string where)
    {
        Losses++;
        _story.Add($"   FAULT: {where} has lost {Text(deeds)}");
    }

    Dictionary<string, ulong> ReadCloud() => Directory.Exists(Cloud) ? Directory.GetFiles(Cloud, "save-*").Order().ToDictionary(file => file, ReadSave) : [];

    ulong ReadSave(string file)
    {
        var time = File.GetLastWriteTimeUtc(file);
        if (_read.TryGetValue(file, out var known) && known.Time == time) return known.Deeds;
        var deeds = ReadNewSave(file);
        _read[file] = (time, deeds);
        return deeds;
    }

    static ulong ReadNewSave(string file)
    {
        using var json = JsonDocument.Parse(File.ReadAllBytes(file));
        var save = (RemoteSaveData)SavedGraphReader.Read(json.RootElement.GetProperty("Data").GetBytesFromBase64());
        return DeedsIn(Task.Run(save.ParsePlayerProfile).Result!);
    }

    static ulong DeedsIn(PlayerProfile? player) => (ulong)(player?.AnalyticModel.CampMilliseconds ?? 0);

    void Wait(Task task)
    {
        Wait(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }

    void Wait(Func<bool> isDone)
    {
        var (start, spin) = (Stopwatch.GetTimestamp(), new SpinWait());
        while (!isDone() && !_network.HasPowerFailed)
        {
            if (Stopwatch.GetElapsedTime(start) > _patience) throw new TimeoutException($"The game hangs.\n{string.Join('\n', _story.Concat(_run!.Errors))}");
            _run!.Host.Run();
            spin.SpinOnce();
        }
        if (_network.HasPowerFailed) throw new PowerFailure();
    }

    void Tell(string what) => _story.Add($"{_here.Name} {what}: {Text(Deeds)}; in the cloud: {string.Join(" | ", ReadCloud().Values.Select(Text))}");

    static string Text(ulong deeds) => string.Join(' ', Enumerable.Range(0, 64).Where(deed => (deeds >> deed & 1) != 0));

    sealed class PowerFailure : Exception;

    sealed class Computer(string name, string folder)
    {
        public string Name => name;

        public string Folder => folder;

        /// <summary>What was done in the game that is saved here.</summary>
        public ulong Deeds { get; set; }
    }

    sealed class Account(Func<string> name) : ISocialLogin
    {
        public bool IsLoggedIn { get; private set; }

        public Task<SocialLoginResult> LogIn(params string[] permissions)
        {
            IsLoggedIn = true;
            return Task.FromResult(new SocialLoginResult(name()));
        }

        public void LogOut() => IsLoggedIn = false;
    }
}
