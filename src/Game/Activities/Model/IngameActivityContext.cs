namespace Qel.Vo;

/// <summary>A trip to another island.</summary>
public sealed class IngameActivityContext : GameSceneNonLevelContext
{
    // On the water round the land.
    static readonly Dictionary<IngameActivityType, Cell> _chestPositions = new() { [IngameActivityType.Madagascar] = new(0, -10), [IngameActivityType.Atlantis] = new(0, -8) };

    public override void Configurate(MapData baseLevelMapData)
    {
        base.Configurate(baseLevelMapData);
        if (GameLevelManager.GetCurrentIngameActivityItem() is { } trip) OfferDailyChest(trip);
        _campCloudsModule.Configurate();
        EventObserversDisposer.BindGameEventObserver<OnLevelLoaded>(this, _ => LevelLoaded());
    }

    void LevelLoaded()
    {
        if (GameLevelManager.GetInGameActivity() == IngameActivityType.Atlantis) StartWaves();
        _campCloudsModule.OnLevelLoaded(null);
        DiscoverActors();
        if (GameLevelManager.GetCurrentIngameActivityItem() is not { } trip) return;
        PlayerProfile.Instance.IngameActivityModel.MarkActivityAsVisited(trip.ActivityType);
        SpawnUncollectedItemsToBubble(trip.UncollectedRewards.GetUncollectedWithClaim());
    }

    void StartWaves()
    {
        var waves = new IngameActivityWaveController();
        Object.Add(waves);
        waves.Configurate();
    }

    void OfferDailyChest(IngameActivityItem trip)
    {
        var chest = new CampDailyRewardModule();
        Object.Add(chest);
        chest.Initialize(trip.DailyReward, trip.ActivityType);
        chest.SetPosition(new(GridInfo.Isometric.ToWorld(_chestPositions[trip.ActivityType]), 0));
    }
}
