namespace Qel.Vo;

using static ActorStaticType;

/// <summary>A construction site. Birds work on it until the house is finished.</summary>
public sealed partial class ActorConstruction : ActorStaticHealth
{
    const int FieldStep = 10000;

    Tween? _progBarAnim;
    Routine? _sounding;
    Playing? _source;

    public ConstructionItemData SiteData => (ConstructionItemData)Data!;

    /// <summary>Whether birds build this type: birdhouses, coin storages and stone storages, in the camp and on trips.</summary>
    public static bool IsValidBuilding(ActorStaticType buildingType) => (ActorStaticType)((int)buildingType % FieldStep) is
        Birdhouse_1 or Birdhouse_2 or Birdhouse_3 or Birdhouse_4 or Birdhouse_5 or Birdhouse_6 or Birdhouse_7 or Birdhouse_8
        or Coin_storage_1 or Coin_storage_2 or Coin_storage_3 or Coin_storage_4 or Coin_storage_5 or Coin_storage_6 or Coin_storage_7 or Coin_storage_8
        or Stone_storage_1 or Stone_storage_2 or Stone_storage_3 or Stone_storage_4 or Stone_storage_5 or Stone_storage_6 or Stone_storage_7 or Stone_storage_8;

    public override void Configurate(ActorItemData data)
    {
        SwitchVisualProgress(false);
        base.Configurate(data);
        // The site of a birdhouse shows its walls. All other sites show the planned building inside a frame.
        _planned.Sprite = SiteData.IsForBirds ? default : ActorsStorage.Instance.GetStorageData(SiteData.ConstructingBuilding)?.GetFieldSprite() ?? default;
    }

    public override void ResumeAction(TileData? curTileData)
    {
        SiteData.AnimalIdList.RemoveAll(id => ActorsLayer.GetActorAnimalById(id) == null);
        foreach (var id in SiteData.AnimalIdList)
        {
            var animal = ActorsLayer.GetActorAnimalById(id)!;
            animal.TransformPosition = WorldPosition;
            animal.TargetTile = curTileData;
            animal.AI.Switcher.SwitchToSequence(typeof(SpecificBuildingBehaviours), true);
        }
    }

    public void OnAnimalJoinProcess(AnimalAI animal)
    {
        if (_hpPerSecond == 0) SwitchVisualProgress(true);
        CountWorkers();
        if (HealthData.IsActionCompleted) return;
        _sounding ??= Run(Sound());
    }

    public void OnAnimalLeftProcess(AnimalAI animal)
    {
        CountWorkers();
        if (_hpPerSecond > 0) return;
        StopWork();
        SwitchVisualProgress(false);
    }

    protected override void OnActionFinish()
    {
        var (layer, cell, building) = (ActorsLayer, TilePosition, SiteData.ConstructingBuilding);
        StopWork();
        GlobalEnums.OneShotSoundType.BubblePop.Play();
        using var together = new SaveBlockingTransaction();
        base.OnActionFinish();
        if (layer.SpawnNewStaticActor(building, cell, SpawnCause.Undefined) is { } house) ArtEffects.Claim().PlayBy(house);
    }

    protected override void SwitchVisualProgress(bool isActive)
    {
        base.SwitchVisualProgress(isActive);
        _consctructionVFX.Active = isActive;
    }

    protected override void UpdateTimerText() => _text.Content =
        LocalizationManager.Instance.Translate("[construction_progress_timer]", TimeController.SecondsToHMSString(_secondsLeft, TimeController.TimeFormat.DependsOnTimeClamped));

    protected override void OnDestroyed()
    {
        StopWork();
        base.OnDestroyed();
    }

    sealed class SiteVisual : SpriteRendererActorVisual
    {
        protected override Sprite? PictureOf(Enum objectType) =>
            ActorsStorage.Instance.GetConstructionStorageData(((ActorConstruction)CurrentActor!).SiteData.ConstructingBuilding)?.GetFieldSprite() ?? base.PictureOf(objectType);
    }

    // Adds up the speed of all working birds. The work of the first second is added at once.
    void CountWorkers()
    {
        _hpPerSecond = 0;
        foreach (var ai in BaseAnimalController.Instance?.AnimalAiList ?? [])
            if (ai.Actor.CurrentBehaviour is BuildingConstruction { CachedActorConstruction: var site } && site == this) _hpPerSecond += ai.Actor.Config!.Building_speed;
        _progBarAnim?.Kill();
        if (_hpPerSecond == 0) return;
        _secondsLeft = (HealthData.MaxHp - HealthData.CurrentHp) / _hpPerSecond;
        UpdateProgress(0);
        if (!HealthData.IsActionCompleted) _progBarAnim = _progBar.FillTo(1, _secondsLeft).Ease(Ease.Linear);
    }

    void StopWork()
    {
        _progBarAnim?.Kill();
        _sounding?.Stop();
        _sounding = null;
        _source?.Stop();
    }

    IEnumerator<Wait> Sound()
    {
        while (true)
        {
            _source = GlobalEnums.OneShotSoundType.BuildingProcess.Play();
            if (_source != null) yield return _source;
            // Needed when no sound was played, since the loop would otherwise never pause.
            yield return Wait.Seconds(.2f);
        }
    }
}
