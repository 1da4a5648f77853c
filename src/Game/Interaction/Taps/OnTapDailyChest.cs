namespace Qel.Vo;

/// <summary>The chest of the day. Each row of its drop list gives one bubble.</summary>
public sealed class OnTapDailyChest : OnTapChest
{
    public override bool HaveDrop => Rows.Count > 0;

    List<DropConfig> Rows => DropConfigStorage.Instance.GetDropsById(((DailyChestItemData)Target.Data!).DropId);

    public override bool Launch()
    {
        if (Target.IsInteractionLocked) return true;
        OpenChest();
        new AnalyticDailyChestCollectEvent().Invoke();
        return true;
    }

    public override void GenerateDrop()
    {
        foreach (var (index, row) in Rows.Index()) LetOut(row.GetStaticsDropCount(), index);
    }
}
