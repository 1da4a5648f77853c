using System.Diagnostics;
using System.Numerics;
using Engine;
using Minigames.Scripts.UI;
using MiniGames.UI;
using Nuvi.Sketch;
using Qel.Vo;
using Qel.Vo.Configs;
using Qel.Vo.UI;
using Raylib_cs;

namespace Bench.Budgets;

/// <summary>Memory after ten minutes in the full camp, of which every tenth frame is drawn, and after visits to everything that brings new pictures.</summary>
sealed class Memory : Budget
{
    const int Seconds = 600;

    static readonly Action[] _windows =
    [
        () => UIManager.Instance.Show<ShopWindow>(),
        () => UIManager.Instance.Show<StoreWindow>(),
        () => UIManager.Instance.Show<MinigamesWindow>(),
        () => UIManager.Instance.Show<AutoMergeWindow>(),
        () => UIManager.Instance.Show<SettingsWindow>(),
        () => UIManager.Instance.Show<LanguageWindow>(),
        () => UIManager.Instance.Show<EnergyWindow>(),
        () => UIManager.Instance.Show<ExperienceInformationWindow>(),
    ];

    public override IEnumerable<Line> Measure()
    {
        Stage.Open();
        WholeCamp.Open();
        // The game does the same behind its cover, which is missing here.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        Stay(Seconds);
        yield return new(Resident, 350, "MB resident");
        for (var round = 0; round < (Tries ?? 6); round++)
        {
            LocalizationManager.Instance.ChangeLanguage(LocalizationManager.IngameLanguages[round].Language);
            Resize(round % 2 == 0 ? new(1152, 648) : new(1280, 720));
            Look();
            Open();
            GoTo(1 + round * 7);
            Stay(10);
            GoTo(GameLevelManager.CampLevelID);
        }
        // Old pictures are dropped after a minute of real time.
        for (var rest = Stopwatch.StartNew(); rest.Elapsed.TotalSeconds < 90;) Stay(10);
        yield return new(Resident, 350, "MB after a tour of levels, windows, languages and sizes");
    }

    static double Resident
    {
        get
        {
            using var self = Process.GetCurrentProcess();
            return self.WorkingSet64 / 1e6;
        }
    }

    static void Stay(int seconds)
    {
        for (var i = 0; i < seconds * 6; i++)
        {
            Stage.Frame();
            for (var j = 0; j < 9; j++) Stage.GameFrame();
        }
    }

    static void Resize(Vector2 size)
    {
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
        Screen.Resize(size);
    }

    // Moves over the whole camp, far away and near.
    static void Look()
    {
        var camera = Scene.First<CameraBehaviour>()!;
        var middle = camera.Object.Position;
        foreach (var size in camera.Camera.RestingSizes)
        {
            camera.Camera.Size = size;
            for (var i = 0; i < 300; i++)
            {
                camera.Object.Position = middle + new Vector3(MathF.Sin(i / 24f) * 14, MathF.Sin(i / 38f) * 10, 0);
                Stage.Frame();
            }
        }
        camera.Object.Position = middle;
    }

    static void Open()
    {
        foreach (var show in _windows)
        {
            show();
            for (var i = 0; i < 60; i++) Stage.Frame();
            UIManager.Instance.HideAll();
        }
        UIManager.Instance.Show<GameSceneUI>();
    }

    static void GoTo(int level)
    {
        var way = FieldHost.GoTo(level);
        while (!way.IsCompleted) Stage.Frame();
    }
}
