using Engine;
using Nuvi.Sketch;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Configs;
using Qel.Vo.UI;

namespace Gallery;

/// <summary>
/// Windows of the game over a place, one after the other. WRENFIELD_WINDOW names one of them, WRENFIELD_LEVEL the place, WRENFIELD_LANGUAGE the language,
/// WRENFIELD_SIZE the window's size as 1024x768; WRENFIELD_SHEET is a file for one picture of them all.
/// </summary>
abstract class WindowPage : PlacePage
{
    const float Seconds = 4, SecondsOnSheet = 2.2f;

    protected internal abstract IReadOnlyDictionary<string, Action> Shown { get; }

    protected override async Task Play(SceneObject guide)
    {
        if (Told("WRENFIELD_SIZE")?.Split('x') is [var width, var height]) Raylib_cs.Raylib.SetWindowSize(int.Parse(width), int.Parse(height));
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
                sheet.Add(name, Screen.Capture());
            }
            if (wanted == name) continue;
            UIManager.Instance.HideAll();
            UIManager.Instance.Show<GameSceneUI>();
            await Wait.RealSeconds(.3f);
        }
        if (file == null) return;
        sheet.Save(file);
        App.Quit();
    }
}
