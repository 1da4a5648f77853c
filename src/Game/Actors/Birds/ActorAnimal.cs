namespace Qel.Vo;

/// <summary>A bird on the field. AnimalAI decides what it does, AnimalGait moves it.</summary>
public sealed partial class ActorAnimal : ActorDynamic
{
    const int FirstFemaleChain = 11, LastFemaleChain = 12;

    IDynamicActorBehaviour? _currentBehaviour, _lastBehaviour;
    TileData? _targetTile;
    ActorDynamicMayMergeAnim? _mayMergeAnim;

    [Inject] internal AnimalFieldMap? _animalFieldMap;
    [Inject] internal BirdsNameManager? _birdsNameManager;

    public AnimalItemData? DataAnimal => Data as AnimalItemData;
    public bool IsEnoughEnergy => DataAnimal is { CurrentEnergy: > 0 };
    public bool IsFemale => Config is { Merge_chain_id: >= FirstFemaleChain and <= LastFemaleChain };
    public string Name => DataAnimal == null ? "" : _birdsNameManager?.GetLocalizedName(DataAnimal.NameIndex, IsFemale) ?? "";

    /// <summary>The current behaviour. Setting null keeps the last one for IsLastBehaviourTypeOf.</summary>
    public IDynamicActorBehaviour? CurrentBehaviour
    {
        get => _currentBehaviour;
        set
        {
            _currentBehaviour = value;
            _lastBehaviour = value ?? _lastBehaviour;
        }
    }

    /// <summary>The tile where the bird works or to which it is going.</summary>
    public TileData? TargetTile
    {
        get => _targetTile;
        set
        {
            if (_targetTile != null) _animalFieldMap?.FreeTile(this, _targetTile.position);
            if (value != null) _animalFieldMap?.BindTile(this, value.position);
            _targetTile = value;
        }
    }

    public ActorBugEnemy? CurAttackDynamicEnemy { get; set; }

    /// <summary>Tests for exactly this class, not for derived ones.</summary>
    public bool IsLastBehaviourTypeOf(Type type) => _lastBehaviour?.GetType() == type;

    public override void Configurate(ActorItemData data)
    {
        base.Configurate(data);
        var isNew = GroundLayer.IsConfigurated;
        if (isNew && GameLevelManager.IsCampOrInGameActivity()) new AnalyticBirdSpawnCampEvent($"{DataAnimal!.ObjectType}").Invoke();
        _mayMergeAnim = new(this);
        AI.Configurate();
        SetName();
        if (!isNew) return;
        Gait.Appear(isHatched: Config is { Level: 1 });
        ShowName();
    }

    public void SetName()
    {
        if (_birdsNameManager == null || DataAnimal is not { } data) return;
        if (data.NameIndex > 0) _birdsNameManager.StealName(data.NameIndex, IsFemale);
        else data.NameIndex = _birdsNameManager.GetNameIndex(IsFemale);
    }

    /// <summary>Shows the name for a moment, when the bird is new or was chosen.</summary>
    internal void ShowName() => _nameSign.Show(this, isHeld: false);

    internal void HideName() => _nameSign.Hide();

    public override void SetDragged(bool isDragged)
    {
        base.SetDragged(isDragged);
        if (!isDragged) AI.InputHandler.OnEndDrag(new(TilePosition, this));
    }

    public override void OnBeginDrag(OnBeginDragActor e)
    {
        if (e.TargetActor != this) return;
        _nameSign.Show(this, isHeld: true);
        TargetTile = null;
        base.OnBeginDrag(e);
    }

    public override void OnEndDrag(OnEndDragActor e)
    {
        base.OnEndDrag(e);
        _nameSign.Hide();
    }

    /// <summary>Called when the bird is removed from the field. When the whole place is closed, it is not called, and the bird's data keeps the carried item.</summary>
    public override void Dispose()
    {
        AiHelper.LeaveBehind(AI);
        // The site that the bird builds, or the house that it is entering, would otherwise go on counting it.
        AI.Switcher.StopCurrent();
        base.Dispose();
        if (DataAnimal is { } data) _birdsNameManager?.ReturnName(data.NameIndex, IsFemale);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Object.On<MayMergeActorEvent>(OnCheckMergeHandling);
        Object.On<StopMergeAnimEvent>(_ => _mayMergeAnim?.StopAnimation());
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _mayMergeAnim?.StopAnimation();
    }

    void OnCheckMergeHandling(MayMergeActorEvent e)
    {
        if (IsUserInteracted || _mayMergeAnim == null) return;
        if (!e.MergeAction.IsContainActor(this))
        {
            _mayMergeAnim.StopAnimation();
            return;
        }
        _mayMergeAnim.SetTarget(e.DraggedActor);
        if (!_mayMergeAnim.IsAnimating) _mayMergeAnim.StartAnim();
    }
}
