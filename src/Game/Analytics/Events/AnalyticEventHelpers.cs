namespace Qel.Vo;

/// <summary>Parameters that several events share.</summary>
static class AnalyticEventHelpers
{
    static readonly string _home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);

    /// <summary>The highest bird power so far, in the current place. During a level, that of the camp.</summary>
    internal static int MaxBirdPower => Birds.MaxBirdPower;

    internal static BirdPointModel Birds => GameLevelManager.GetCurrentIngameActivityItem()?.BirdPointModel ?? PlayerProfile.Instance.CampModel.BirdPointModel;

    internal static Dictionary<string, object> With(this Dictionary<string, object> told, string key, object? value)
    {
        if (value != null) told[key] = value;
        return told;
    }

    /// <summary>Adds the place and the total time of play there. Adds nothing during a level.</summary>
    internal static Dictionary<string, object> AddSpotParams(this Dictionary<string, object> told, bool withProgress = false)
    {
        if (!GameLevelManager.IsCampOrInGameActivity()) return told;
        if (GameLevelManager.GetCurrentIngameActivityItem() is { } trip)
            told.With("spot_type", $"{trip.ActivityType}").With("spot_playtime", AnalyticSessionManager.GetMinuteF(trip.Playtime));
        else told.With("spot_type", "camp").With("spot_playtime", AnalyticSessionManager.CampMinute);
        return withProgress
            ? told.With("spot_progress", CountZones(GameLevelManager.CurrentMapData, isPremium: true)).With("spot_progress_common", CountZones(GameLevelManager.CurrentMapData, isPremium: false))
            : told;
    }

    internal static Dictionary<string, object> AddCampProgress(this Dictionary<string, object> told)
    {
        var camp = GameLevelManager.IsCamp() ? GameLevelManager.CurrentMapData : CampInfoHolder.CampMapData;
        return told.With("camp_progress", CountZones(camp, isPremium: true)).With("camp_progress_common", CountZones(camp, isPremium: false));
    }

    internal static Dictionary<string, object> AddLevelProgress(this Dictionary<string, object> told) => told.With("level_num", PlayerProfile.Instance.LevelsModel.LastCompletedLevel);

    internal static Dictionary<string, object> AddResources(this Dictionary<string, object> told)
    {
        if (PlayerProfile.Instance?.ResourcesModel is not { } purse) return told;
        var place = GameLevelManager.GetInGameActivity();
        return told.With("coins", purse[place.GetIngameActivityCurrency(ResourceType.Coin)]).With("stones", purse[place.GetIngameActivityCurrency(ResourceType.Stone)])
            .With("energy", purse[ResourceType.Energy]).With("crystals", purse[ResourceType.Crystal]);
    }

    /// <summary>Adds the progress of each thing that a trip needs, if the window is about them.</summary>
    internal static Dictionary<string, object> AddInamgeActivityTradeProgress(this Dictionary<string, object> told, Window window)
    {
        if (window is IngameActivityTradeWindow { Arguments: IngameActivityTradeWindowArgs args })
            foreach (var (i, item) in args.IngameActivity.TradeItems.Index()) told.Add($"trade_item_{i + 1}_percents", (float)item.Progress / item.NededCount);
        return told;
    }

    /// <summary>Adds the reason of an offer, its age and its duration, both in minutes.</summary>
    internal static Dictionary<string, object> AddOffer(this Dictionary<string, object> told, OfferShopItem? offer) => offer == null ? told : told
        .With("offer_trigger", offer.HitCondition)
        .With("time", (TimeController.Timestamp - offer.StartTimestamp) / TimeController.Seconds)
        .With("duration", Math.Max(0, offer.ExpireTimestamp - offer.StartTimestamp) / TimeController.Seconds);

    /// <summary>Removes the home folder from a text, since its name can identify the player.</summary>
    internal static string WithoutFolders(string text) => _home.Length > 1 ? text.Replace(_home, "~") : text;

    static int CountZones(MapData? map, bool isPremium) => map?.TileGroups is not { } zones ? 0
        : PlayerProfile.Instance.CampModel.OpenedTileGroups.Count(zone => zones.Contains(zone) && ZonesConfigStorage.Instance.IsPremiumGroup(zone) == isPremium);
}
