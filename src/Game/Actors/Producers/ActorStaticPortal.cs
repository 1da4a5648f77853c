namespace Qel.Vo;

/// <summary>A portal. When portals merge, birds from their own drop list hatch there as from eggs.</summary>
public sealed class ActorStaticPortal : ActorStatic
{
    internal ActorStaticPortal() => Build(StaticTemplate(this));

    protected override void OnStarted()
    {
        base.OnStarted();
        this.On<OnPortalMergeEvent>(OnPortalMerge);
    }

    void OnPortalMerge(OnPortalMergeEvent e)
    {
        if (e.IsSpawned || e.PortalType != StaticData!.ObjectType) return;
        e.IsSpawned = true;
        e.DropActionMerge.ClearMergeResultByType((ActorDynamicType)e.PortalType);
        var drops = GetConfig() is StaticActorConfig row ? DropConfigStorage.Instance.GetDropsById(row.Drop_ID) : [];
        for (var i = 0; i < CountFor(e.PortalCount); i++)
            if (DropConfigStorage.Instance.RandomDrop(drops) is { DynamicDrop: not 0 and var type }) e.DropActionMerge.AddResult(type, 1);
    }

    static int CountFor(int portals) => portals switch { < 3 => 0, < 5 => 1, < 9 => 2, 9 => 3, _ => 4 };
}
