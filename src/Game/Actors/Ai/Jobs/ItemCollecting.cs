namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Pecks at a thing until something comes out of it, and takes that in its beak.</summary>
public sealed class ItemCollecting : BaseDynamicActorBehaviour
{
    readonly float _animDuration;
    ActorStatic? _actorStaticOnTile;
    Routine? _checkingForPlant;
    Tween? _progressBarAnim;
    Playing? _collectingSoundSource;

    /// <summary>One peck takes the given seconds.</summary>
    public ItemCollecting(ActorAnimal animal, float animDuration, string actionId) : base(animal, actionId)
    {
        _animDuration = animDuration;
        EventObserversDisposer.BindGameEventObserver<ActorStaticMoveEvent>(this, OnActorMove);
    }

    Slider Slider => _dynamicActor.AnimalVisual!.ProgressSlider;
    bool IsAtWork => _checkingForPlant != null;
    bool IsOrdered => AnimalAi.Switcher.CurrentSequence is CollectingFromSpecificTileBehaviours;

    public void OnActorMove(ActorStaticMoveEvent e)
    {
        if (IsAtWork && e.MovedActor == _actorStaticOnTile) Stop();
    }

    public override void Stop()
    {
        _collectingSoundSource?.Stop();
        if (IsAtWork) new HarvestEvent(_actorStaticOnTile!, HarvestEvent.HarvestState.Aborted).Invoke();
        ResetCollecting();
        base.Stop();
    }

    public override void Reset(bool keepActionAlive)
    {
        ResetCollecting();
        base.Reset(false);
    }

    public override void Dispose()
    {
        _checkingForPlant?.Stop();
        _progressBarAnim?.Kill();
        base.Dispose();
    }

    protected override void Execute()
    {
        _actorStaticOnTile = _dynamicActor.GroundLayer.HasFreeAliveTiles() || IsOrdered ? FindPlant() : null;
        if (_actorStaticOnTile is not { } plant || plant.GetConfig()!.Params.GetParam(StaticActorConfig.CollectingDurationParam) is not { } duration)
        {
            Stop();
            return;
        }
        var drops = DropConfigStorage.Instance.GetDropsByObjId(GlobalEnums.EventType.harvest, (int)plant.StaticData!.ObjectType);
        if (drops.Count == 0)
        {
            Log.Error($"Harvesting from object {plant.StaticData.ObjectType} not found");
            Stop();
            return;
        }
        _collectingSoundSource = AudioManager.Instance?.AudioSoundModule.PlayBirdEffect(GlobalEnums.OneShotSoundType.bird_collecting, false);
        _checkingForPlant = _dynamicActor.Run(WatchPlant(plant));
        LookAt(plant);
        ShowProgress(drops[0]);
        new HarvestEvent(plant, HarvestEvent.HarvestState.Started).Invoke();
        _progressBarAnim = new Engine.Sequence(_dynamicActor).Append(Slider.FillTo(1, duration.FloatValue).Ease(Ease.Linear)).Call(() => SpawnItem(plant, drops)).Call(OnCompleted);
        TweenGameplayProcess.CreateProcess(GameLock.Gameplay, _progressBarAnim);
        CurrentAction = Pecking.At(plant, _dynamicActor, _animDuration).Id(_actionId);
    }

    protected override void OnCompleted()
    {
        var plant = _actorStaticOnTile!;
        if (GameLevelManager.IsCampOrInGameActivity()) _dynamicActor.DataAnimal!.TrySubtractEnergy(1);
        new HarvestEvent(plant, HarvestEvent.HarvestState.Completed).Invoke();
        PlayerProfile.Instance.StatisticsModel.ActosDatabase.TryAddActor(plant.Data!.CurType, SpawnCause.Tap);
        ResetCollecting();
        base.OnCompleted();
    }

    void SpawnItem(ActorStatic plant, List<DropConfig> drops)
    {
        if (DropConfigStorage.Instance.RandomDrop(drops)?.DropObject is not { } item) return;
        _dynamicActor.DataAnimal!.DraggedActorType = new(item);
        plant.OnCollect();
        AiHelper.SpawnDraggedItem(AnimalAi, item);
    }

    void ShowProgress(DropConfig drop)
    {
        var isWater = ActorConfigStorage.Instance.GetStaticObject(drop.StaticDrop) is { IsWaterChain: true };
        _dynamicActor.AnimalVisual!.SetCollectingIcon(isWater ? ActorAnimalVisual.ActionIcoType.Water : ActorAnimalVisual.ActionIcoType.Static);
        Slider.Value = 0;
        Slider.Object.Active = true;
    }

    ActorStatic? FindPlant() =>
        _dynamicActor.TargetTile is { } tile && _dynamicActor.ActorsLayer.GetStaticActorAt(tile.position) is { IsDragged: false } plant
        && plant.IsAlive() && !CollectingActionCheck.IsCollectingCountLimitReached(plant) ? plant : null;

    IEnumerator<Wait> WatchPlant(ActorStatic plant)
    {
        while (FindPlant() == plant) yield return Wait.Frame;
        Stop();
    }

    void ResetCollecting()
    {
        if (!IsAtWork) return;
        _checkingForPlant!.Stop();
        _checkingForPlant = null;
        CurrentAction?.Kill();
        _progressBarAnim?.Kill();
        _progressBarAnim = null;
        _actorStaticOnTile = null;
        Slider.Object.Active = false;
        Gait.Rest();
    }
}
