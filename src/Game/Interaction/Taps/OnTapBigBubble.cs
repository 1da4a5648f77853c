namespace Qel.Vo;

/// <summary>A bubble whose content costs crystals. When its time is over, it is gone with the content.</summary>
public sealed class OnTapBigBubble : OnTapContainer
{
    internal Text _timerText = null!;
    internal Slider _progressBar = null!;

    public Enum? ContainedItem => Bubble.Actors.FirstOrDefault()?.CurType;
    public int Cost => ActorConfigStorage.Instance.GetActorConfig(ContainedItem)?.Params.GetParam("big_bubble_cost") ?? 0;
    BigBubbleItemData Timed => (BigBubbleItemData)Bubble;

    public override bool Launch()
    {
        UIManager.Instance.ShowOnce<UnlockBigBubbleWindow>(new UnlockBigBubbleWindowArgs(PopBubble, Timed));
        return true;
    }

    /// <summary>Opens the bought bubble. Each thing is paid for when it is placed.</summary>
    public void PopBubble()
    {
        if (!Target.IsAlive()) return;
        using var together = new SaveBlockingTransaction();
        if (Release()) DestroyActor(0);
    }

    protected override void OnStarted()
    {
        if (Bubble.Actors.Count == 0) Bubble.AddToSpawn(ActorStaticType.Fruit_from_tree_1);
        _progressBar.Most = Timed.Lifetime;
        this.On<TimeTickEvent>(_ => UpdateTimer());
        UpdateTimer();
    }

    protected override bool TryPlace(StaticItemData item, HashSet<Cell> free)
    {
        HashSet<Cell> left = [.. free];
        if (!TryFindRoom(item, left, out var cell)) return false;
        if (!PlayerProfile.Instance.ResourcesModel.SubtractResource(ResourceType.Crystal, Cost)) return false;
        new AnalyticSpendVirtualCurrency(ResourceType.Crystal, Cost, nameof(ActorDynamicType.Big_bubble), "big_bubble_unlock").Invoke();
        item.currentPosition = cell;
        free.IntersectWith(left);
        return true;
    }

    void UpdateTimer()
    {
        if (Timed.TimeRemaining <= 0) Core.ActorsLayer.DestroyActor(Target, 0);
        _timerText.Content = TimeController.SecondsToHMSString(Timed.TimeRemaining, TimeController.TimeFormat.DependsOnTimeClamped);
        _progressBar.Value = Timed.TimeRemaining;
    }
}
