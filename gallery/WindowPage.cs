using Engine;
using Nuvi.Sketch;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Configs;
using Qel.Vo.UI;

namespace Gallery;

/// <summary>
/// Windows of the game over a level, one after the other. --window names one of them; --sheet is a file for one picture of them all, or a folder for one picture each.
/// </summary>
abstract class WindowPage : PlacePage
{
    const float Seconds = 4, SecondsOnSheet = 2.2f;

    protected internal abstract IReadOnlyDictionary<string, Action> Shown { get; }

    protected override async Task Play(SceneObject guide)
    {
        PlayerProfile.Instance.ResourcesModel[ResourceType.Energy] = 24;
        var (wanted, file) = (Told("WRENFIELD_WINDOW"), Told("WRENFIELD_SHEET"));
        using var sheet = new Sheet();
        foreach (var (name, show) in Shown)
        {
            if (wanted != null && !wanted.Split(',').Contains(name)) continue;
            Callbacks.Try(show);
            await Wait.RealSeconds(file == null ? Seconds : SecondsOnSheet);
            if (file != null)
            {
                await Wait.EndOfFrame;
                if (Directory.Exists(file)) File.WriteAllBytes(Path.Combine(file, $"{name}.png"), Screen.Capture());
                else sheet.Add(name, Screen.Capture());
            }
            if (wanted == name) continue;
            CloseAll();
            await Wait.RealSeconds(.3f);
        }
        if (file == null) return;
        if (!Directory.Exists(file)) sheet.Save(file);
        App.Quit();
    }

    /// <summary>Closes all windows but the HUD.</summary>
    internal static void CloseAll()
    {
        foreach (var widget in Scene.All<Nuvi.Sketch.Window>().Where(window => window is { IsShown: true, WindowType: WindowType.Widget }).ToArray()) widget.Hide(true);
        UIManager.Instance.HideAll();
        UIManager.Instance.Show<GameSceneUI>();
    }
}
