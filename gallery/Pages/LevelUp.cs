using Engine;
using Gaming.ClientUtilities;
using LocalServices.Cloud;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Configs;
using Qel.Vo.Data;

namespace Gallery.Pages;

/// <summary>A new level of the player, or several with WRENFIELD_LEVELS. It is closed after five seconds.</summary>
sealed class LevelUp : Page
{
    public override SceneObject Open()
    {
        HttpTransport.Answers = new CloudAnswers(Path.Combine(App.Folder, "gallery-cloud"));
        return Words.Layers([new FieldHost(), new Grown()]);
    }

    sealed class Grown : Component
    {
        protected override void OnCreated() => (Object.Survives, _) = (true, Begin());

        static async Task Begin()
        {
            while (!FieldHost.IsPlayable) await Wait.Frame;
            if (Environment.GetEnvironmentVariable("WRENFIELD_LANGUAGE") is { } name && Enum.TryParse<Language>(name, out var language)) LocalizationManager.Instance.ChangeLanguage(language);
            var player = PlayerProfile.Instance;
            player.CampModel.OpenedTileGroups.Add(3);
            var levels = int.TryParse(Environment.GetEnvironmentVariable("WRENFIELD_LEVELS"), out var count) ? count : 1;
            var needed = 0;
            for (var i = 1; i <= levels; i++) needed += ProfileLevelConfigStorage.Instance.GetLevelConfig(player.ExperienceModel.CurLevel + i)!.required_expirience;
            player.ExperienceModel.AddExperienceAnimated(needed, ScreenHelper.ScreenCenter, false);
            await Wait.Seconds(7);
            Nuvi.Sketch.UIManager.Instance.Hide();
        }
    }
}
