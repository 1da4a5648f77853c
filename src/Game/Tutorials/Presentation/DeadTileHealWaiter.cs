namespace Qel.Vo;

/// <summary>Explains dead land to beginners once, when water was spent and only dead land is left.</summary>
public sealed class DeadTileHealWaiter : Component
{
    readonly int _maxLevel = GeneralConfigStorage.Instance.GetGeneralParam("dead_land_heal_tutor_max_level");
    [Inject] internal IPlaygroundLayersContainer _playgroundLayers = null!;
    [Inject] internal TutorialManager _tutorialManager = null!;

    protected override void OnCreated() => EventObserversDisposer.BindGameEventObserver<HealStartedEvent>(this, _ => TryExplain());

    void TryExplain()
    {
        var ground = _playgroundLayers.GroundLayer;
        var player = PlayerProfile.Instance;
        if (player.LevelsModel.CurrentLevel > _maxLevel || player.TutorialModel.IsContextTutorDone(ContextTutors.HealDeadLand)) return;
        if (ground.GetNearestLockedTiles(default).Count > 0 || ground.GetNearestDeadNotHoleTiles(default).Count == 0) return;
        player.TutorialModel.SetTutorCompleted(ContextTutors.HealDeadLand);
        _tutorialManager.StartTutorial(ContextTutors.HealDeadLand);
    }
}
