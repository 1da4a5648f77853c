namespace Qel.Vo;

/// <summary>Lets the things out of a bubble.</summary>
public sealed class OnTapBubble : OnTapContainer
{
    internal SceneObject? _rewardGlowEffect;

    [Inject] internal WaterHealController? _waterHealController;

    public void SetAsReward()
    {
        Bubble.IsReward = true;
        UpdateGlow();
    }

    public override bool Launch()
    {
        if (Bubble.UseSpawnListOnTap) Pour();
        var isEmpty = Release();
        Target.GetActorComponent<BubbleItemsCounter>()?.UpdateCounter();
        if (!isEmpty) return true;
        DestroyActor(0);
        return false;
    }

    protected override void OnStarted() => UpdateGlow();

    protected override bool TryPlace(StaticItemData item, HashSet<Cell> free) => TryFindRoom(item, free, out item.currentPosition);

    void UpdateGlow()
    {
        if (_rewardGlowEffect != null) _rewardGlowEffect.Active = Bubble.IsReward;
    }

    void Pour()
    {
        foreach (var other in Bubble.Actors.Where(item => !item.IsCurType(ActorStaticType.water_1)))
            Log.Error($"Expecting only water(ActorStaticType.water_1) here, but found {other.CurType} ");
        _waterHealController?.Heal(Bubble.Actors.Count, Target.TilePosition);
        Bubble.Actors.Clear();
    }
}
