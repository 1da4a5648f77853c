namespace Qel.Vo;

/// <summary>The player's home.</summary>
public sealed class CampContext : GameSceneNonLevelContext
{
    const int AutoMergeConditionAnimalPower = 9;

    [Inject] FieldHudContainer _fieldHudContainer = null!;
    [Inject] OnboardingController _onboarding = null!;
    [Inject] ActorPresentationTooltipManager _presentations = null!;
    [Inject] internal ZoneAutoclaimRewardModule _rewardsApplyModule = null!;
    internal List<CampMarkForSale> _marksForSale = [];
    LocationAdditionalActorTooltips? _actorTooltips;

    public CampCloudsModule CampCloudsModule => _campCloudsModule;

    public static bool IsAutoMergeWindowAvailable(PlayerProfile profile) =>
        profile is { TutorialModel: { } tutorials, CampModel: { } camp } && !tutorials.IsContextTutorDone(ContextTutors.CampAutoMergeButtonPresentation)
        && camp.SavedBirdPoints >= AutoMergeConditionAnimalPower;

    public override void Configurate(MapData baseLevelMapData)
    {
        _actorTooltips = new(_fieldHudContainer, Core);
        base.Configurate(baseLevelMapData);
        _campCloudsModule.Configurate();
        _presentations.Configurate();
        EventObserversDisposer.BindGameEventObserver<OnLevelLoaded>(this, _ => OnLevelLoaded());
        EventObserversDisposer.BindGameEventObserver<OnHealEvent>(this, OnTileHealed);
        _marksForSale = CampMarkForSale.Of(GameLevelManager.CurrentMapData!);
        foreach (var mark in _marksForSale)
        {
            mark.Object.Active = false;
            Object.Add(mark);
        }
        RateUsWindowController.Configurate();
    }

    public override void Deactivate()
    {
        base.Deactivate();
        _actorTooltips?.Dispose();
        _presentations.Dispose();
        _onboarding.Dispose();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        PlayerProfile.Instance.CampModel.CampVisitsCount++;
    }

    protected override void OnLevelPlayableEvent(LevelBecamePlayableEvent e)
    {
        _ingameActivityManager.UpdateActivities();
        var isClaimed = _rewardsApplyModule.TryApplyClaim();
        _onboarding.CampOnboardingConfigurate();
        if (!isClaimed)
        {
            RateUsWindowController.TryShowWindow();
            RateUsWindowController.UpdateAllowReturnToCamp();
            base.OnLevelPlayableEvent(e);
            PlayerProfile.Instance.ExperienceModel.TryShowNextLevelWindow();
        }
        foreach (var actor in Core.ActorsLayer.StaticActors) _actorDiscoveringModel.TryAddDiscoveredActor(actor);
        foreach (var actor in Core.ActorsLayer.DynamicActors) _actorDiscoveringModel.TryAddDiscoveredActor(actor);
    }

    protected override void OnActorSpawned(ActorSpawnEvent e)
    {
        base.OnActorSpawned(e);
        if (_isActiveLevel) _actorDiscoveringModel.TryAddDiscoveredActor(e.Actor);
    }

    static void OnTileHealed(OnHealEvent e)
    {
        if (e.IsFullHeal) PlayerProfile.Instance.CampModel.HealedTilesCount++;
    }

    void OnLevelLoaded()
    {
        _campCloudsModule.OnLevelLoaded(_marksForSale);
        SpawnUncollectedItemsBubble();
    }

    // What a zone waits for goes there, the rest into bubbles.
    void SpawnUncollectedItemsBubble()
    {
        var camp = PlayerProfile.Instance.CampModel;
        List<ActorItemData> rewards = [.. camp.UnclaimedBubbleRewards.GetUncollectedWithClaim(), .. camp.UncollectedObjects];
        camp.UncollectedObjects.Clear();
        _rewardsApplyModule.CalculateRewardsToClaim(rewards);
        SpawnUncollectedItemsToBubble(rewards);
    }
}
