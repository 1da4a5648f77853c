namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Pecks at a thing until it gives an item, and picks the item up.</summary>
public sealed class ItemCollecting : Work<ActorStatic>
{
    readonly float _animDuration;
    Tween? _progressBarAnim;
    Playing? _collectingSoundSource;

    /// <summary>animDuration is the time of one peck, in seconds.</summary>
    public ItemCollecting(ActorAnimal animal, float animDuration, string actionId) : base(animal, actionId)
    {
        _animDuration = animDuration;
        this.On<ActorStaticMoveEvent>(OnActorMove);
    }

    Slider Slider => _dynamicActor.AnimalVisual!.ProgressSlider;
    bool IsOrdered => AnimalAi.Switcher.CurrentSequence is CollectingFromSpecificTileBehaviours;

    public void OnActorMove(ActorStaticMoveEvent e)
    {
        if (Thing != null && e.MovedActor == Thing) Stop();
    }

    public override void Stop()
    {
        _collectingSoundSource?.Stop();
        if (Thing != null) new HarvestEvent(Thing, HarvestEvent.HarvestState.Aborted).Invoke();
        ResetCollecting();
        // A bird can be called away when it has picked up the item but has not yet begun to carry it.
        AnimalAi.DropDraggedItems();
        base.Stop();
    }

    public override void Reset(bool keepActionAlive)
    {
        ResetCollecting();
        base.Reset(false);
    }

    public override void Dispose()
    {
        _progressBarAnim?.Kill();
        base.Dispose();
    }

    protected override void Execute()
    {
        var found = _dynamicActor.GroundLayer.HasFreeAliveTiles() || IsOrdered ? Find() : null;
        if (found is not { } plant || plant.GetConfig()!.Params.GetParam(StaticActorConfig.CollectingDurationParam) is not { } duration)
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
        _collectingSoundSource = AudioManager.Instance?.AudioSoundModule.PlayCampEffect(GlobalEnums.OneShotSoundType.bird_collecting, false);
        Begin(plant);
        ShowProgress(drops[0]);
        new HarvestEvent(plant, HarvestEvent.HarvestState.Started).Invoke();
        _progressBarAnim = new Engine.Sequence(_dynamicActor).Append(Slider.FillTo(1, duration.FloatValue).Ease(Ease.Linear)).Call(() => SpawnItem(plant, drops)).Call(OnCompleted);
        TweenGameplayProcess.CreateProcess(GameLock.Gameplay, _progressBarAnim);
        CurrentAction = Pecking.At(plant, _dynamicActor, _animDuration).Id(_actionId);
    }

    protected override void OnCompleted()
    {
        var plant = Thing!;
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

    protected override ActorStatic? Find() =>
        base.Find() is { IsDragged: false } plant && !CollectingActionCheck.IsCollectingCountLimitReached(plant) ? plant : null;

    void ResetCollecting()
    {
        if (!TryEnd()) return;
        CurrentAction?.Kill();
        _progressBarAnim?.Kill();
        _progressBarAnim = null;
        Slider.Object.Active = false;
        Gait.Rest();
    }
}
