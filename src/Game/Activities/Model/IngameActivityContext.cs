namespace Qel.Vo;

/// <summary>A trip to another island.</summary>
public sealed class IngameActivityContext : GameSceneNonLevelContext
{
    public override void Configurate(MapData baseLevelMapData)
    {
        base.Configurate(baseLevelMapData);
        _campCloudsModule.Configurate();
        EventObserversDisposer.BindGameEventObserver<OnLevelLoaded>(this, _ => LevelLoaded());
    }

    void LevelLoaded()
    {
        _campCloudsModule.OnLevelLoaded(null);
        if (GameLevelManager.GetCurrentIngameActivityItem() is { } trip) SpawnUncollectedItemsToBubble(trip.UncollectedRewards.GetUncollectedWithClaim());
    }
}
