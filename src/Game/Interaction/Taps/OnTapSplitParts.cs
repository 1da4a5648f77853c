namespace Qel.Vo;

/// <summary>Breaks the thing into all its parts at once, as far as there is room.</summary>
public sealed class OnTapSplitParts : OnTapHoard
{
    const int DropCount = 3;

    internal ActorStaticType _spawnItemType = ActorStaticType.Bone_1;
    readonly List<ActorStaticType> _SpawnList = [];

    public override List<ActorStaticType> SpawnList => _SpawnList;

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        _SpawnList.AddRange(Enumerable.Repeat(_spawnItemType, DropCount));
    }

    public override bool Launch()
    {
        var tiles = NearestTiles();
        while (Ammo() > 0)
        {
            if (!TrySpawn(_SpawnList[^1], tiles)) return true;
            _SpawnList.RemoveAt(_SpawnList.Count - 1);
            PlayAudioEffect(0);
        }
        DestroyActor(0);
        return false;
    }
}
