using Engine;
using Gaming.ClientUtilities;
using LocalServices.Cloud;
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
abstract class WindowPage : Page
{
    const float Seconds = 4, SecondsOnSheet = 2.2f;

    protected internal abstract IReadOnlyDictionary<string, Action> Shown { get; }

    public override SceneObject Open()
    {
        HttpTransport.Answers = new CloudAnswers(Path.Combine(App.Folder, "gallery-" + Name));
        return Words.Layers([new FieldHost(Number("WRENFIELD_LEVEL", 0)), new Guide(Shown)]);
    }

    protected static int Number(string name, int usual) => int.TryParse(Told(name), out var number) ? number : usual;

    static string? Told(string name) => Environment.GetEnvironmentVariable(name);

    sealed class Guide(IReadOnlyDictionary<string, Action> windows) : Component
    {
        protected override void OnCreated() => Object.Survives = true;

        protected override void OnStarted() => Run(Lead());

        IEnumerator<Wait> Lead()
        {
            if (Told("WRENFIELD_SIZE")?.Split('x') is [var width, var height]) Raylib_cs.Raylib.SetWindowSize(int.Parse(width), int.Parse(height));
            yield return Wait.Until(() => FieldHost.IsPlayable);
            if (Enum.TryParse<Language>(Told("WRENFIELD_LANGUAGE"), out var language)) LocalizationManager.Instance.ChangeLanguage(language);
            PlayerProfile.Instance.ResourcesModel[ResourceType.Energy] = 24;
            var (wanted, file) = (Told("WRENFIELD_WINDOW"), Told("WRENFIELD_SHEET"));
            using var sheet = new Sheet();
            foreach (var (name, show) in windows)
            {
                if (wanted != null && !wanted.Split(',').Contains(name)) continue;
                Callbacks.Try(show);
                yield return Wait.RealSeconds(file == null ? Seconds : SecondsOnSheet);
                if (file != null)
                {
                    yield return Wait.EndOfFrame;
                    sheet.Add(name, Screen.Capture());
                }
                if (wanted == name) continue;
                UIManager.Instance.HideAll();
                UIManager.Instance.Show<GameSceneUI>();
                yield return Wait.RealSeconds(.3f);
            }
            if (file == null) yield break;
            sheet.Save(file);
            App.Quit();
        }
    }
}
