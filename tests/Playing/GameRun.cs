using Engine;
using Gaming.ClientUtilities;
using Gaming.Facade;
using KAdsKitSdk;
using KRV;
using LocalServices.Cloud;
using LocalServices.Configuration;
using LocalServices.Store;
using Qel.Events;
using Qel.Services.Push;
using Qel.Utils;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Configs;
using Qel.Vo.Data;
using Qel.Vo.ManagersLogic;

namespace Playing;

/// <summary>All that the game keeps outside its scene: new at the beginning, gone at the end. Online services answer from the player's folder.</summary>
public class GameRun : IDisposable
{
    readonly string _before = App.Folder;
    readonly bool _isKept;
    readonly List<string> _errors = [];
    HeadlessHost? _host;

    /// <summary>Uses a folder and leaves it there, or a new one that is deleted at the end.</summary>
    public GameRun(string? folder = null)
    {
        _isKept = folder != null;
        App.Folder = folder != null ? Directory.CreateDirectory(folder).FullName : Directory.CreateTempSubdirectory("wrenfield").FullName;
        HttpTransport.Answers = Cloud = new CloudAnswers(At("cloud"));
        IPlatformStore.Service = new LocalStore(At("cloud"));
        Forget();
    }

    /// <summary>The online services of this run, for tests that replace them for a while.</summary>
    public HttpMessageHandler Cloud { get; }

    /// <summary>True between Start and End.</summary>
    public bool IsRunning => _host != null;

    /// <summary>The host of the started game.</summary>
    public HeadlessHost Host => _host ?? throw new InvalidOperationException("The game has not started.");

    /// <summary>All errors that were logged, before a restart too.</summary>
    public IEnumerable<string> Errors => [.. _errors, .. _host?.Errors ?? []];

    /// <summary>The path of a file of the player.</summary>
    public static string At(string file) => Path.Combine(App.Folder, file);

    /// <summary>Lets the game start as for a guest who has accepted the terms.</summary>
    public static void AcceptTerms()
    {
        File.WriteAllText(At("remote_config.json"), """{"skip_splashscreen": true}""");
        PrivacyPolicyData.Load().Accept();
    }

    /// <summary>Starts the program without a window, after ending the one that runs.</summary>
    public HeadlessHost Start(Func<SceneObject> scene, int seed = 1)
    {
        End();
        return _host = new(scene, seed: seed);
    }

    /// <summary>Closes the window: what was done is saved.</summary>
    public void End()
    {
        if (_host == null) return;
        _host.Dispose();
        _errors.AddRange(_host.Errors);
        _host = null;
        EventObserversDisposer.ClearEventObservers(this);
        Forget();
    }

    /// <summary>Ends the game and puts back everything that the run has set.</summary>
    public void Dispose()
    {
        GC.SuppressFinalize(this);
        End();
        Forget();
        TimeController.IsGameplayPaused = false;
        (AnalyticLoadFlowEvent.Begins, TimeDebugger.Begins) = (null, null);
        (HttpTransport.Answers, IPlatformStore.Service, KAdsBase.Platform, IRemoteConfiguration.Service) = (null, null, new(), null);
        if (!_isKept) Directory.Delete(App.Folder, recursive: true);
        App.Folder = _before;
    }

    static void Forget()
    {
        GeneralInstaller.Release();
        PlayerProfile.Instance?.ReleaseInstance();
        PlayerProfile.Instance = null!;
        ManagersLocator.RemoveAll();
        RemoteSaveManager.Services = new GamingServicesV1();
        IRemoteConfiguration.Service = new RemoteConfiguration(At("remote_config.json"));
        GameInitializationInstaller.IsGameStarted = false;
        SceneManager.Reset();
        GameLevelManager.Reset();
    }
}
