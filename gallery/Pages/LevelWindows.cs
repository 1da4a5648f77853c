using Engine;
using Gaming.ClientUtilities;
using LocalServices.Cloud;
using Nuvi.Sketch;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Configs;
using Qel.Vo.Data;
using Qel.Vo.UI;

namespace Gallery.Pages;

/// <summary>How levels begin and end, one window after the other. WRENFIELD_WINDOW names one of them, WRENFIELD_LEVEL the place behind it, WRENFIELD_NEXT the level that it speaks of, WRENFIELD_LANGUAGE the language.</summary>
sealed class LevelWindows : Page
{
    const float Seconds = 4;

    static readonly Dictionary<string, Action> _windows = new()
    {
        ["start"] = () => UIManager.Instance.Show<LevelPlayWindow>(new LevelPlayWindowArg(Number("WRENFIELD_NEXT", 12))),
        ["timed"] = () => UIManager.Instance.Show<LevelPlayWindow>(new LevelPlayWindowArg(14)),
        ["tired"] = () =>
        {
            PlayerProfile.Instance.ResourcesModel[ResourceType.Energy] = 1;
            UIManager.Instance.Show<LevelPlayWindow>(new LevelPlayWindowArg(Number("WRENFIELD_NEXT", 12)));
        },
    };

    public override SceneObject Open()
    {
        HttpTransport.Answers = new CloudAnswers(Path.Combine(App.Folder, "gallery-level-windows"));
        return Words.Layers([new FieldHost(Number("WRENFIELD_LEVEL", 0)), new Guide()]);
    }

    static int Number(string name, int usual) => int.TryParse(Environment.GetEnvironmentVariable(name), out var number) ? number : usual;

    sealed class Guide : Component
    {
        protected override void OnCreated() => Object.Survives = true;

        protected override void OnStarted() => Run(Lead());

        static IEnumerator<Wait> Lead()
        {
            yield return Wait.Until(() => FieldHost.IsPlayable);
            if (Enum.TryParse<Language>(Environment.GetEnvironmentVariable("WRENFIELD_LANGUAGE"), out var language)) LocalizationManager.Instance.ChangeLanguage(language);
            PlayerProfile.Instance.ResourcesModel[ResourceType.Energy] = 24;
            var wanted = Environment.GetEnvironmentVariable("WRENFIELD_WINDOW");
            foreach (var (name, show) in _windows)
            {
                if (wanted != null && wanted != name) continue;
                show();
                yield return Wait.RealSeconds(Seconds);
                if (wanted == null) UIManager.Instance.HideAll();
            }
        }
    }
}
