using Engine;
using Gaming.ClientUtilities;
using KAdsKitSdk;
using LocalServices.Ads;
using LocalServices.Cloud;
using LocalServices.Store;
using Nuvi.Sketch;
using Playing;
using Qel.Utils;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Configs;
using Qel.Vo.Data;

namespace Gallery;

/// <summary>A page in a level of the real game. --level names another level, --language the language (such as DE), --size the size of the window (such as 1024x768).</summary>
abstract class PlacePage : Page
{
    protected virtual int UsualLevel => GameLevelManager.CampLevelID;

    /// <summary>A map that replaces the level's own.</summary>
    protected virtual MapData? Map => null;

    public override SceneObject Open()
    {
        // Each page has its own player.
        var folder = GameRun.At(Path.Combine("gallery", Name));
        // A page with its own map always starts from that map, not from a save.
        var map = Map;
        if (map != null && Directory.Exists(folder)) Directory.Delete(folder, recursive: true);
        _ = new GameRun(folder);
        KAdsBase.Platform = new PlayedAds();
        return Words.Layers([new FieldHost(Number("WRENFIELD_LEVEL", UsualLevel), map), new Guide(this)]);
    }

    /// <summary>Changes the player's profile before the level opens.</summary>
    protected internal virtual void Prepare(PlayerProfile player) { }

    /// <summary>Runs when the level is playable. Objects added to the guide survive a change of the level.</summary>
    protected virtual Task Play(SceneObject guide) => Task.CompletedTask;

    protected static ActorStatic Put(ActorStaticType type, int x, int y) => FieldHost.Field.ActorsLayer.SpawnNewStaticActor(type, new(x, y), SpawnCause.Undefined)!;

    protected static int Number(string name, int usual) => int.TryParse(Told(name), out var number) ? number : usual;

    protected static string? Told(string name) => Environment.GetEnvironmentVariable(name);

    /// <summary>Offers a trip to an island, since players are there only during a trip.</summary>
    internal static async Task OfferTrip(int level)
    {
        while (!PlayerProfile.IsConfigurated) await Wait.Frame;
        if (IngameActivityConfigStorage.Instance.GetIngameActivityConfig(IngameActivityHelper.LevelToIngameActivityType(level)) is not { } row) return;
        var camp = PlayerProfile.Instance.CampModel;
        camp.OpenedTileGroups.Add(row.ConditionZoneId);
        camp.BirdPointModel.BirdPoints = Math.Max(camp.BirdPointModel.BirdPoints, row.ConditionAnimalPower);
        var trips = PlayerProfile.Instance.IngameActivityModel;
        trips.TryAddActivity(row);
        trips.GetIngameActivityInfo(row.activity_type)?.IsShowTutorialOnStart = false;
    }

    /// <summary>Prevents gifts, greetings, first lessons and questions that would cover the page.</summary>
    internal static void Settle(PlayerProfile player)
    {
        player.EnterRewardModel.SetClaimReward();
        player.StatisticsModel.ExitFromGameTime = TimeController.Timestamp;
        player.TutorialModel.LearnAll();
        player.RateUsModel.IsRated = true;
    }

    sealed class Guide(PlacePage page) : Component
    {
        protected override void OnCreated()
        {
            Object.Survives = true;
            Lead().Forget();
        }

        protected override void OnDestroyed() => App.Reloaded -= PlayAgain;

        void PlayAgain(Type[] changed) => PlayAgain().Forget();

        async Task PlayAgain()
        {
            UIManager.Instance.Renew();
            UIManager.Instance.Show<GameSceneUI>();
            // Waits, because a window opened earlier would be replaced.
            while (!UIManager.Instance.IsWindowShown<GameSceneUI>()) await Wait.Frame;
            await page.Play(Object);
        }

        async Task Lead()
        {
            if (Told("WRENFIELD_SIZE")?.Split('x') is [var width, var height]) Raylib_cs.Raylib.SetWindowSize(int.Parse(width), int.Parse(height));
            await OfferTrip(Number("WRENFIELD_LEVEL", page.UsualLevel));
            Settle(PlayerProfile.Instance);
            page.Prepare(PlayerProfile.Instance);
            while (!FieldHost.IsPlayable) await Wait.Frame;
            if (Enum.TryParse<Language>(Told("WRENFIELD_LANGUAGE"), out var language)) LocalizationManager.Instance.ChangeLanguage(language);
            await page.Play(Object);
            App.Reloaded += PlayAgain;
        }
    }
}
