namespace Qel.Vo;

/// <summary>Gives the things of its list one tap at a time, and is gone with the last.</summary>
public abstract class OnTapHoard : OnTapAction
{
    public abstract List<ActorStaticType> SpawnList { get; }

    public override int Ammo() => SpawnList.Count;

    public override bool Launch()
    {
        if (Ammo() > 0)
        {
            if (!TrySpawn(SpawnList[0], NearestTiles())) return false;
            SpawnList.RemoveAt(0);
            PlayAudioEffect(0);
            (Target.ActorVisual as ContentVisual)?.UpdateParts();
        }
        return base.Launch();
    }

    /// <summary>Without room it stays.</summary>
    protected bool TrySpawn(ActorStaticType type, List<TileData> tiles)
    {
        if (!ActorsStorage.Instance.HaveActorInStorage(type))
        {
            Log.Error($"ConfigObject not found {type}");
            return false;
        }
        if (tiles.Count == 0) return TryDoWithoutRoom(type);
        Give(type, tiles);
        return true;
    }

    protected virtual bool TryDoWithoutRoom(ActorStaticType type)
    {
        SayThereIsNoRoom();
        return false;
    }
}
