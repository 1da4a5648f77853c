namespace Qel.Vo;

/// <summary>Gives one thing of its list with each tap, and fills the list again when it is empty.</summary>
public sealed class OnTapSpawn : OnTapAction
{
    internal float _doubleSpawnProbablity;

    List<ActorStaticType> SpawnList => ((StaticSpawnerItemData)Target.Data!).SpawnList;

    public override int Ammo() => SpawnList.Count;

    public void SetItemList(IEnumerable<ActorStaticType> items)
    {
        ActorStaticType[] all = [.. items];
        SpawnList.Clear();
        SpawnList.AddRange(all);
    }

    public override bool Launch()
    {
        if (SpawnList.Count == 0)
            foreach (var drop in DropConfigStorage.Instance.GetDropsById(((StaticActorConfig)Target.GetConfig()!).Drop_ID)) SpawnList.AddRange(drop.GetStaticsDropCount());
        if (StaticTarget?.CurrentTileData?.Locker.HaveLock<TileGameplayLock>() == true)
        {
            Log.Warning("Try invoke OnTapSpawn while merge process");
            return true;
        }
        if (SpawnList.Count == 0)
        {
            Log.Warning("_itemToSpawn in empty. Can't spawn.");
            return true;
        }

        var tiles = NearestTiles();
        if (tiles.Count == 0)
        {
            SayThereIsNoRoom();
            return true;
        }
        for (var left = CopiesOfOneDrop(_doubleSpawnProbablity); left > 0 && tiles.Count > 0; left--) Give(SpawnList[0], tiles);
        // A second copy is free: the list loses only one entry.
        SpawnList.RemoveAt(0);
        return base.Launch();
    }

    internal static int CopiesOfOneDrop(float doubleProbability) => doubleProbability > 0 && Chance.Between() <= doubleProbability ? 2 : 1;
}
