namespace Qel.Vo;

/// <summary>Opens a chest and puts its content into a bubble. Some chests have a padlock that costs crystals.</summary>
public class OnTapChest : OnTapAction
{
    const float _animTime = 2, LockAngle = 20, _dropOffsetY = .001f, BubbleGrowSeconds = .7f;
    const string OpenClip = "open";
    const float StartSpawnAnimationCoefficient = .582f, MaxSpawnTime = .5f, LifeTimeAfterSpawn = .5f, AudioTimeStart = .1f;

    internal SceneObject _lockImage = null!, _buyGlow = null!, spawnPosition = null!;
    internal Puppet _animation = null!;

    public StaticSpawnerItemData? Data => Target.Data as StaticSpawnerItemData;
    public List<ActorStaticType> SpawnList => Data?.SpawnList ?? [];
    public bool Locked => Data is { IsUnlocked: false, Price: > 0 };
    public virtual bool HaveDrop => SpawnList.Count > 0;

    internal static IReadOnlyDictionary<string, Func<PuppetClip>> Clips { get; } = new Dictionary<string, Func<PuppetClip>> { [OpenClip] = Opening };

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        if (Locked && !GameLevelManager.IsCampOrInGameActivity()) Data!.Unlock();
        _lockImage.Active = Locked;
    }

    /// <summary>Removes the padlock after it was paid for.</summary>
    public void Unlock()
    {
        Data?.Unlock();
        _lockImage.Active = false;
        _buyGlow.Active = true;
    }

    public override bool Launch()
    {
        if (!Target.PositionFixRoutine.IsFixingPosNow && !Target.IsInteractionLocked) UIManager.Instance.ShowOnce<OpenChestsWindow>(new OpenChestsWindowArgs(this));
        return true;
    }

    /// <summary>Opens the chest, unless it would be empty.</summary>
    public void OpenChest()
    {
        if (StaticTarget is not { IsInteractionLocked: false } chest || !TryFill()) return;
        chest.IsInteractionLocked = true;
        PlayAudioEffect(AudioTimeStart);
        Run(Open(chest));
    }

    public virtual void GenerateDrop()
    {
        LetOut(SpawnList, 0);
        SpawnList.Clear();
    }

    protected override void OnStarted()
    {
        if (!Locked) return;
        _lockImage.Angles = new(0, 0, LockAngle);
        _lockImage.TurnTo(new(0, 0, -LockAngle), _animTime).Ease(Ease.InOutSine).Swing();
    }

    protected void LetOut(IEnumerable<ActorStaticType> items, int index)
    {
        var bubble = LayersUtility.CreateBubbleData(GetOrderSpawnPositionOffset(spawnPosition.WorldPosition, index));
        bubble.AddToSpawn(items.Cast<Enum>());
        if (Core.ActorsLayer.AddItemToGame(bubble, SpawnCause.Undefined) is { } seen) ActorsHelpers.AnimateScaleAppear(seen, BubbleGrowSeconds);
    }

    /// <summary>Places each bubble slightly behind the one before, so that their drawing order is fixed.</summary>
    static Vector3 GetOrderSpawnPositionOffset(Vector3 position, int index) => position + new Vector3(0, index * _dropOffsetY, 0);

    // Draws the content before the chest opens, and keeps it in the save until it is handed out.
    bool TryFill()
    {
        if (HaveDrop) return true;
        var row = Target.GetConfig() as StaticActorConfig;
        try { SpawnList.AddRange(DropConfigStorage.Instance.GetAllDropWithEachChance(row?.Drop_ID ?? 0)); }
        catch (ArgumentOutOfRangeException) { }
        if (HaveDrop) return true;
        Log.Error($"Drop id {row?.Drop_ID} for {Target.Data?.CurType} not found");
        return false;
    }

    IEnumerator<Wait> Open(ActorStatic chest)
    {
        var locks = chest.ActorForm.GetFormPos(chest.TilePosition).Select(Core.GroundLayer.GetTileData).OfType<TileData>()
            .Select(tile => tile.Locker.AddLock(new TileGameplayLock())).ToList();
        try
        {
            ShowOpening(chest);
            yield return Wait.Seconds(_animation.Length(OpenClip) * StartSpawnAnimationCoefficient);
        }
        finally { locks.ForEach(held => held.TryRemoveLocker()); }

        using (new SaveBlockingTransaction())
        {
            GenerateDrop();
            DestroyActor(MaxSpawnTime + LifeTimeAfterSpawn);
        }
        yield return Wait.Seconds(MaxSpawnTime + LifeTimeAfterSpawn / 2);
        yield return chest.ScaleTo(0, LifeTimeAfterSpawn / 2);
    }

    void ShowOpening(ActorStatic chest)
    {
        var closed = ((SpriteRendererActorVisual)chest.ActorVisual!).SpriteRenderer!;
        _animation.Sprite = closed.Sprite;
        closed.Enabled = _lockImage.Active = _buyGlow.Active = false;
        _animation.Object.Active = true;
        _animation.Play(OpenClip);
        var burst = ArtEffects.Chest();
        (Data is { Price: > 0 } ? burst : burst with { Over = [] }).PlayBy(chest);
    }

    // The chest crouches and leaps, and its lid flies open.
    static PuppetClip Opening()
    {
        PuppetPart all = new("all"), lid = new("lid"), inside = new("inside");
        return new(.5, [
            all.ScaleX(1, (1.12, .08), (.92, .18), (1.04, .27), (1, .34)),
            all.ScaleY(1, (.84, .08), (1.14, .18), (.97, .27), (1, .34)),
            lid.MoveY(0, (0, .08), (-30, .16), (-92, .24), (-74, .34)),
            lid.MoveX(0, (0, .12), (-22, .24), (-26, .34)),
            lid.Turn(0, (0, .08), (-8, .16), (-24, .24), (-18, .34)),
            inside.Shown(0, (1, .12)),
        ]);
    }
}
