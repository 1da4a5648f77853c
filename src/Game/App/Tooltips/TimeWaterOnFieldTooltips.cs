using static Qel.Vo.ActorStaticType;

namespace Qel.Vo;

/// <summary>Points to water on the field when the player has not healed any land for a while.</summary>
public sealed class TimeWaterOnFieldTooltips : IDisposable
{
    const int AreaUnlockCondition = 3, AreaEndCondition = 5;

    // Ordered from weakest to strongest.
    static readonly ActorStaticType[] _watersDb = [water_1, water_2, water_3, water_4, Water_5, Water_6, Water_7, Water_8, Water_9, Water_10];

    readonly FieldHudContainer _hudContainer;
    readonly IPlaygroundLayersContainer _layersContainer;
    readonly float _hintCd = GeneralConfigStorage.Instance.GetGeneralParam("water_delay_hint_seconds")?.FloatValue ?? 0;
    Routine? _hintRoutine;
    HudArrow? _activeHint;
    float _timeToHint;
    bool _isTutorialMaskActive;

    public TimeWaterOnFieldTooltips(FieldHudContainer hudContainer, IPlaygroundLayersContainer layersContainer) =>
        (_hudContainer, _layersContainer) = (hudContainer, layersContainer);

    /// <summary>Only while the player is new to healing land. The opened zones of the camp decide this, even on trips.</summary>
    public static bool IsAvailable => PlayerProfile.Instance is { TutorialModel.IsOnboardingSkipped: false, CampModel.OpenedTileGroups: var opened }
        && opened.Exists(zone => zone >= AreaUnlockCondition) && !opened.Contains(AreaEndCondition);

    GroundLayer Ground => _layersContainer.GroundLayer;

    public static bool IsWater(ActorStaticType type) => _watersDb.Contains(type);

    public void TryStartTracking()
    {
        if (!IsAvailable)
        {
            Dispose();
            return;
        }
        if (_hintRoutine != null) return;
        Log.Info("[TimeWaterOnFieldTooltips] Start Tracking");
        ResetHint();
        ResetCooldown();
        Observe();
        _hintRoutine = _hudContainer.Run(Track());
    }

    public void Dispose()
    {
        ResetHint();
        _hintRoutine?.Stop();
        _hintRoutine = null;
        EventObserversDisposer.ClearEventObservers(this);
    }

    public void ResetCooldown() => _timeToHint = _hintCd;

    public void ResetHint()
    {
        if (_activeHint == null) return;
        Log.Info("[TimeWaterOnFieldTooltips] Disable hint");
        if (_hudContainer.IsAlive()) _hudContainer.BackToPool(_activeHint);
        _activeHint = null;
    }

    void Observe()
    {
        this.On<TutorialClickMaskShowEvent>(e =>
        {
            _isTutorialMaskActive = e.IsShow;
            if (e.IsShow) Restart();
        });
        this.On<OnHealEvent>(_ => ResetCooldown());
        this.On<AllLandHealedEvent>(_ => Restart());
        this.On<ActorDeleteEvent>(e =>
        {
            if (_activeHint != null && e.Actor is ActorStatic { StaticData: { } data } && IsWater(data.ObjectType)) Restart();
        });
        this.On<ActorSpawnEvent>(_ => OnActorSpawned());
    }

    void Restart()
    {
        ResetHint();
        ResetCooldown();
    }

    // When the field is nearly full, the player needs more land, so the hint appears at once.
    void OnActorSpawned()
    {
        if (_activeHint != null || Ground.IsAllOpenTileIsHealed() || Ground.GetFreeAliveTiles().Count > 1) return;
        ActivateHint();
        ResetCooldown();
    }

    IEnumerator<Wait> Track()
    {
        while (true)
        {
            yield return Wait.Frame;
            if (_activeHint is { Object.Active: false }) Restart();
            else if (_activeHint == null && !_isTutorialMaskActive && !GameplayLockController.IsLocked(GameLock.Gameplay) && BaseAnimalController.Instance?.IsAnyAnimalActive() == true) Tick();
        }
    }

    void Tick()
    {
        _timeToHint -= Clock.Delta;
        if (_timeToHint > 0) return;
        ActivateHint();
        ResetCooldown();
    }

    void ActivateHint()
    {
        if (Ground.IsAllOpenTileIsHealed()) return;
        var strongest = _layersContainer.ActorsLayer.StaticActors
            .Where(thing => thing.StaticData is { } data && IsWater(data.ObjectType) && thing.IsAvailableToAction())
            .MaxBy(water => Array.IndexOf(_watersDb, water.StaticData!.ObjectType));
        if (strongest == null || _hudContainer.TargetHaveAnyHud(strongest)) return;
        Log.Info($"[TimeWaterOnFieldTooltips] Active on {strongest.StaticData!.ObjectType} ({strongest.TilePosition})");
        try
        {
            _activeHint = _hudContainer.GetHudWidget<HudArrow>();
            _activeHint.Configurate(strongest);
            _activeHint.SetLabel("[ui_tap_tap_label]");
        }
        catch (Exception e)
        {
            Log.Warning($"Error with arrow will be disposed: {e.Message}");
            Dispose();
        }
    }
}
