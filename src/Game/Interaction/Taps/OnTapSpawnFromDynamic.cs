namespace Qel.Vo;

/// <summary>Lets a drifting actor drop the thing that it carries onto land nearby.</summary>
public sealed class OnTapSpawnFromDynamic : OnTapAction
{
    internal ActorStaticType _spawnType;
    internal float _doubleSpawnProbablity;
    int _ammo = 1;

    public override int Ammo() => _ammo;

    public override bool Launch()
    {
        if (_ammo < 1) return false;
        var tiles = NearestTiles();
        if (tiles.Count == 0)
        {
            SayThereIsNoRoom();
            return false;
        }
        ArtEffects.Pop().PlayBy(Target);
        for (var left = OnTapSpawn.CopiesOfOneDrop(_doubleSpawnProbablity); left > 0 && tiles.Count > 0; left--)
        {
            var tile = Chance.Of(tiles);
            tiles.Remove(tile);
            Give(_spawnType, [tile]);
            new OnTapDynamic((ActorDynamic)Target).Invoke();
        }
        _ammo = 0;
        Core.ActorsLayer.DestroyActor(Target, 0);
        return true;
    }
}
