namespace Qel.Vo;

/// <summary>Explains dead land to beginners, when water was spent and only dead land is left.</summary>
public sealed class DeadTileHealWaiter : Component
{
    readonly int _maxLevel = GeneralConfigStorage.Instance.GetGeneralParam("dead_land_heal_tutor_max_level");
    [Inject] internal IPlaygroundLayersContainer _playgroundLayers = null!;
    [Inject] internal TutorialManager _tutorialManager = null!;
    bool _isShown;

    protected override void OnCreated() => EventObserversDisposer.BindGameEventObserver<HealStartedEvent>(this, _ => TryExplain());

    protected override void OnDestroyed() => EventObserversDisposer.ClearEventObservers(this);

    void TryExplain()
    {
        var ground = _playgroundLayers.GroundLayer;
        if (_isShown || PlayerProfile.Instance.LevelsModel.CurrentLevel > _maxLevel) return;
        if (ground.GetNearestLockedTiles(default).Count > 0 || ground.GetNearestDeadNotHoleTiles(default).Count == 0) return;
        _isShown = true;
        _tutorialManager.StartTutorial(ContextTutors.HealDeadLand);
    }
}
