using Engine;
using Gaming.ClientUtilities;
using LocalServices.Cloud;
using Nuvi.Sketch;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Configs;
using Qel.Vo.Data;
using Qel.Vo.Quests;

namespace Gallery.Pages;

/// <summary>Goals: new, explained and done. WRENFIELD_WINDOW names one of these, WRENFIELD_QUEST the number of the goal, WRENFIELD_LEVEL the place, WRENFIELD_LANGUAGE the language.</summary>
sealed class QuestWindows : Page
{
    const float Seconds = 4;

    static readonly Dictionary<string, Action<QuestBase>> _windows = new()
    {
        ["new"] = quest => UIManager.Instance.Show<QuestGettingWindow>(new QuestGettingWindowArgs([quest], false)),
        ["goal"] = quest => UIManager.Instance.Show<QuestWindow>(new QuestWindowArgs(quest)),
        ["done"] = quest => quest.AddProgress(quest.NeedProgress - quest.CurProgress),
    };

    public override SceneObject Open()
    {
        HttpTransport.Answers = new CloudAnswers(Path.Combine(App.Folder, "gallery-quest-windows"));
        return Words.Layers([new FieldHost(Number("WRENFIELD_LEVEL", 0)), new Guide()]);
    }

    static int Number(string name, int usual) => int.TryParse(Environment.GetEnvironmentVariable(name), out var number) ? number : usual;

    sealed class Guide : Component
    {
        protected override void OnCreated() => Object.Survives = true;

        protected override void OnStarted() => Run(Lead());

        static IEnumerator<Wait> Lead()
        {
            yield return Wait.Until(() => PlayerProfile.IsConfigurated && QuestConfigsStorage.Instance.Data.Length > 0);
            var (player, number) = (PlayerProfile.Instance, Number("WRENFIELD_QUEST", 1));
            player.CampModel.OpenedTileGroups.Add(3);
            player.CampModel.CompletedQuests.AddRange(Enumerable.Range(1, Math.Min(number, 61) - 1));
            yield return Wait.Until(() => FieldHost.IsPlayable);
            if (Enum.TryParse<Language>(Environment.GetEnvironmentVariable("WRENFIELD_LANGUAGE"), out var language)) LocalizationManager.Instance.ChangeLanguage(language);
            foreach (var type in new[] { ActorStaticType.Plant_1, ActorStaticType.Plant_2, ActorStaticType.Plant_3 }) player.StatisticsModel.ActosDatabase.TryAddActor(type, SpawnCause.Undefined);
            var wanted = Environment.GetEnvironmentVariable("WRENFIELD_WINDOW");
            foreach (var (name, show) in _windows)
            {
                if (wanted != null && wanted != name) continue;
                var missions = Scene.First<GameSceneUI>()!._questModule.AllMissions;
                show(missions.Find(quest => quest.ID == number) ?? missions[0]);
                yield return Wait.RealSeconds(Seconds);
                if (wanted == null) UIManager.Instance.HideAll();
            }
        }
    }
}
