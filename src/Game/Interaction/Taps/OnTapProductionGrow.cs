namespace Qel.Vo;

/// <summary>Grows fruit again after the harvest, one at a time. A new tree has all its fruit.</summary>
public sealed class OnTapProductionGrow : OnTapSpawnWithoutDestroy
{
    /// <summary>The fruit for each place of the tree, in the order of growth.</summary>
    internal List<ActorStaticType> _spawnList = [];

    [Inject] internal ActorTimeTickObserver? _actorTimeTickObserver;

    public override bool IsDoubleTapLock => Ammo() > 0;

    FruitTreeItemData Tree => (FruitTreeItemData)Target.Data!;
    bool IsAvailable => StaticTarget!.IsAvailableToAction();

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        OnCollect += () =>
        {
            PlayAudioEffect(0);
            ShowFruit();
        };
        StaticTarget!.WhenLandChanges(() =>
        {
            TrySetAmmoToMaxValue();
            ShowFruit();
        });
        _actorTimeTickObserver?.AddObservable(StaticTarget!, OnTimeTick, false);
        TrySetAmmoToMaxValue();
    }

    public override bool TrySetAmmoToMaxValue()
    {
        if (Tree.TimeLeft > 0 || !IsAvailable) return false;
        while (Ammo() < _spawnList.Count) AddItem(_spawnList[Ammo()]);
        DrawGrowthTime();
        return true;
    }

    /// <summary>Lets the next fruit be ripe after a second.</summary>
    public void GrownItem() => Tree.TimeLeft = 0;

    protected override void NotEnoughAmmo() => TellTime(_spawnList[0], Tree.TimeLeft);

    protected override void OnStarted() => ShowFruit();

    void OnTimeTick(int seconds)
    {
        Tree.TimeLeft -= seconds;
        if (Tree.TimeLeft > 0) return;
        DrawGrowthTime();
        if (Ammo() >= _spawnList.Count) return;
        AddItem(_spawnList[Ammo()]);
        ShowFruit();
        Target.GetActorComponent<ActorSpawnScaleAnimation>()?.RunAnimation();
    }

    void DrawGrowthTime() => Tree.TimeLeft = Products.AtLeastASecond(Chance.Whole(Target.Param("grown_time_min"), Target.Param("grown_time_max") + 1));

    void ShowFruit()
    {
        (Target.ActorVisual as ContentVisual)?.UpdateParts();
        ShowReady(Ammo() > 0 && IsOnLivingLand ? _spawnList[Math.Min(Ammo(), _spawnList.Count - 1)] : null);
    }
}
