namespace Qel.Vo;

/// <summary>Gives one thing of its list with each tap, and disappears with the last one.</summary>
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

    /// <summary>Puts a thing onto free land. Without room the thing stays in the list.</summary>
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
