using Engine;
using Gaming.ClientUtilities;
using KAdsKitSdk;
using LocalServices.Ads;
using LocalServices.Cloud;
using LocalServices.Store;
using Nuvi.Sketch;
using Qel.Utils;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Configs;
using Qel.Vo.Data;

namespace Gallery;

/// <summary>Something that happens in a place of the real game. --level names another place, --language the language (as DE), --size the window's size (as 1024x768).</summary>
abstract class PlacePage : Page
{
    protected virtual int UsualLevel => GameLevelManager.CampLevelID;

    /// <summary>In place of the level's own.</summary>
    protected virtual MapData? Map => null;

    public override SceneObject Open()
    {
        // Each page has a player of its own.
        App.Folder = Path.Combine(App.Folder, "gallery", Name);
        // What is drawn for the page is not to be as it was left.
        var map = Map;
        if (map != null && Directory.Exists(App.Folder)) Directory.Delete(App.Folder, recursive: true);
        HttpTransport.Answers = new CloudAnswers(Path.Combine(App.Folder, "cloud"));
        IPlatformStore.Service = new LocalStore(Path.Combine(App.Folder, "cloud"));
        KAdsBase.Platform = new PlayedAds();
        return Words.Layers([new FieldHost(Number("WRENFIELD_LEVEL", UsualLevel), map), new Guide(this)]);
    }

    /// <summary>What the player has done before the place opens.</summary>
    protected internal virtual void Prepare(PlayerProfile player) { }

    /// <summary>Begins when the place can be played. What is added to the guide outlives the place.</summary>
    protected virtual Task Play(SceneObject guide) => Task.CompletedTask;

    protected static ActorStatic Put(ActorStaticType type, int x, int y) => FieldHost.Field.ActorsLayer.SpawnNewStaticActor(type, new(x, y), SpawnCause.Undefined)!;

    protected static int Number(string name, int usual) => int.TryParse(Told(name), out var number) ? number : usual;

    protected static string? Told(string name) => Environment.GetEnvironmentVariable(name);

    /// <summary>Nobody is on an island without a trip.</summary>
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

    /// <summary>Gifts, greetings, first lessons and questions would lie over the page.</summary>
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
            // A window that opens before it would take its place.
            while (!UIManager.Instance.IsWindowShown<GameSceneUI>()) await Wait.Frame;
            await page.Play(Object);
        }

        async Task Lead()
        {
            await OfferTrip(Number("WRENFIELD_LEVEL", page.UsualLevel));
            Settle(PlayerProfile.Instance);
            page.Prepare(PlayerProfile.Instance);
            while (!FieldHost.IsPlayable) await Wait.Frame;
            if (Told("WRENFIELD_SIZE")?.Split('x') is [var width, var height]) Raylib_cs.Raylib.SetWindowSize(int.Parse(width), int.Parse(height));
            if (Enum.TryParse<Language>(Told("WRENFIELD_LANGUAGE"), out var language)) LocalizationManager.Instance.ChangeLanguage(language);
            await page.Play(Object);
            App.Reloaded += PlayAgain;
        }
    }
}
