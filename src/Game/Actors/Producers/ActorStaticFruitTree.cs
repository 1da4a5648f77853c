namespace Qel.Vo;

/// <summary>Drops a thing from time to time.</summary>
public class ActorStaticFruitTree : ActorStatic
{
    [Inject] internal ActorTimeTickObserver? _timeTickEventObserver;

    internal ActorStaticFruitTree(SpriteRendererActorVisual? visual = null) => Build(StaticTemplate(this, visual: visual));

    public override void Configurate(ActorItemData data)
    {
        base.Configurate(data);
        _timeTickEventObserver?.AddObservable(this, OnTimeTick, false);
        UpdateTime();
    }

    public void UpdateTime()
    {
        if (Data is not FruitTreeItemData { Time: < 1 } tree) return;
        var (least, most) = (this.Param("time_min"), this.Param("time_max"));
        tree.Time = Products.AtLeastASecond(Chance.Whole(least, most + 1));
    }

    public void OnTimeTick(int seconds)
    {
        if (!GroundLayer.IsConfigurated || !GroundLayer.IsAvailableToAction(TilePosition)) return;
        if (Data is not FruitTreeItemData tree)
        {
            Log.Error($"{nameof(FruitTreeItemData)} equals null");
            return;
        }
        tree.Time -= seconds;
        if (tree.Time >= 1) return;
        TrySpawn();
        UpdateTime();
    }

    public void TrySpawn()
    {
        if (Products.DropOf(this) is not 0 and var drop) this.LayDown(drop);
    }
}
