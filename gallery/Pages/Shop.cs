/*
 * Opens the real shop over a running place, for a player who is given some progress and money.
 * Open sets up the answers to web requests and the field; Customer then waits for each stage in
 * turn: the profile, the playable field, the window. Each step uses what the stage before it has
 * made ready, so the order matters.
 */
using Engine;
using Gaming.ClientUtilities;
using LocalServices.Cloud;
using Nuvi.Sketch;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Configs;
using Qel.Vo.Data;

namespace Gallery.Pages;

/// <summary>The shop for somebody who has played for a while. WRENFIELD_TAB names a page of it, WRENFIELD_LEVEL another place, WRENFIELD_LANGUAGE the language.</summary>
sealed class Shop : Page
{
    public override SceneObject Open()
    {
        HttpTransport.Answers = new CloudAnswers(Path.Combine(App.Folder, "gallery-cloud"));
        return Words.Layers([new FieldHost(int.TryParse(Environment.GetEnvironmentVariable("WRENFIELD_LEVEL"), out var level) ? level : 0), new Customer()]);
    }

    sealed class Customer : Component
    {
        /// <summary>
        /// Begin runs on by itself and its task is dropped, so nothing waits for it to end.
        /// </summary>
        protected override void OnCreated() => (Object.Survives, _) = (true, Begin());

        static async Task Begin()
        {
            while (!PlayerProfile.IsConfigurated) await Wait.Frame;
            var player = PlayerProfile.Instance;
            player.CampModel.OpenedTileGroups.Add(4);
            player.CampModel.BirdPointModel.MaxBirdPower = 20;
            // Only fills in progress when level 9 has no data, so a player who is already that far
            // keeps theirs.
            if (!player.LevelsModel.IsLevelDataExist(9)) player.LevelsModel.SetCompletedCount(8);
            player.ExperienceModel.ConfirmLevelUp(4);
            (player.ResourcesModel[ResourceType.Coin], player.ResourcesModel[ResourceType.Stone], player.ResourcesModel[ResourceType.Crystal]) = (90, 30, 75);
            if (Environment.GetEnvironmentVariable("WRENFIELD_LANGUAGE") is { } name && Enum.TryParse<Language>(name, out var language)) LocalizationManager.Instance.ChangeLanguage(language);
            while (!FieldHost.IsPlayable) await Wait.Frame;
            UIManager.Instance.Show<ShopWindow>();
            await Wait.Until(() => UIManager.Instance.IsWindowShown<ShopWindow>(), 5);
            // A missing or unknown name fails to parse, and the shop stays on the page it opened
            // with.
            if (Enum.TryParse<ShopItemConfig.ItemType>(Environment.GetEnvironmentVariable("WRENFIELD_TAB"), out var tab)) UIManager.Instance.GetWindow<ShopWindow>().OnTabPressed(tab);
        }
    }
}
