namespace Qel.Vo;

/// <summary>Gives the things that are ready. The actor itself stays.</summary>
public class OnTapSpawnWithoutDestroy : OnTapTimed
{
    internal bool isSpawnAll;
    internal float _doubleSpawnProbablity;

    /// <summary>Raised after each tap that found something to give.</summary>
    public event Action? OnCollect;

    public List<ActorStaticType>? ItemsToSpawn => (Target.Data as FruitTreeItemData)?.SpawnList;

    public override int Ammo() => ItemsToSpawn?.Count ?? 0;

    public void AddItem(ActorStaticType type) => ItemsToSpawn?.Add(type);

    /// <summary>True when nothing is left to give.</summary>
    public override bool Launch()
    {
        if (StaticTarget?.CurrentTileData?.Locker.HaveLock<TileGameplayLock>() == true)
        {
            Log.Warning("Try invoke OnTapSpawn while merge process");
            return true;
        }
        if (Ammo() == 0)
        {
            NotEnoughAmmo();
            return true;
        }
        var tiles = NearestTiles();
        for (var left = Math.Min(Ammo(), isSpawnAll ? Ammo() : OnTapSpawn.CopiesOfOneDrop(_doubleSpawnProbablity)); left > 0; left--)
        {
            if (tiles.Count == 0)
            {
                SayThereIsNoRoom();
                break;
            }
            Give(ItemsToSpawn![0], tiles);
            ItemsToSpawn.RemoveAt(0);
        }
        new OnActivateObjectEvent(Target.Data!.CurType).Invoke();
        OnCollect?.Invoke();
        return Ammo() == 0;
    }

    protected virtual void NotEnoughAmmo() { }
}
