/*
 * Draws up to eight random tiles from the open ones in the 9 by 9 square around the bird, and
 * keeps the one where HiddenBy is lowest. EndPoint then shifts the stopping point by a random
 * amount, and GoTo strolls there. Without an open tile the target is null, and the base move stops
 * as failed.
 */
namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Strolls to a random tile nearby.</summary>
public sealed class IdleMove(ActorAnimal animal, float speed, float tileCenterOffset, string actionId) : BaseMove(animal, speed, tileCenterOffset, actionId)
{
    const int Reach = 4, Looks = 8;

    // Offsets from the middle of the tile: anywhere on free land, but in front of a thing, so that the bird is not hidden behind it.
    static readonly Vector2 _lawn = new(.4f, .25f), _besideThings = new(.35f, .62f);

    protected override TileData? GetNextTargetTile()
    {
        var here = OwnCell;
        var open = 0;
        for (var i = 0; i < Around; i++) if (IsOpen(here, i)) open++;
        var (tile, least) = (default(TileData), float.PositiveInfinity);
        // A fully visible tile has 0 and ends the search early, since no other can be better.
        for (var look = 0; look < Looks && open > 0 && least > 0; look++)
        {
            // The number is below the count of open tiles, made with the same test, so OpenTile
            // finds one and the result is not null.
            var next = OpenTile(here, Chance.Whole(0, open))!;
            var hiding = HiddenBy(_dynamicActor.TileToWorldPos(next.position));
            if (hiding < least) (tile, least) = (next, hiding);
        }
        return tile;
    }

    protected override Vector3 EndPoint(Vector3 middle)
    {
        var end = base.EndPoint(middle);
        var isTaken = Actors.GetStaticActorAt(_nextTargetTile!.position).IsAlive();
        var side = Chance.Between(-1, 1);
        return end + (isTaken ? new Vector3(side * _besideThings.X, -_besideThings.Y, 0) : new Vector3(side * _lawn.X, Chance.Between(-_lawn.Y, _lawn.Y), 0));
    }

    protected override void GoTo(Vector3 end) => CurrentAction = Gait.StrollTo(end, Speed).Call(OnCompleted).Id(_actionId);

    const int Row = 2 * Reach + 1, Around = Row * Row;

    TileData? OpenTile(Cell here, int number)
    {
        for (var i = 0; i < Around; i++) if (IsOpen(here, i) && number-- == 0) return Tile(here, i);
        return null;
    }

    /// <summary>
    /// Place 0 is the offset (-4, -4), 40 is the bird's own tile, which IsOpen excludes, and 80 is
    /// (4, 4).
    /// </summary>
    TileData? Tile(Cell from, int place) => Ground.GetTileData(from + new Cell(place % Row - Reach, place / Row - Reach));

    bool IsOpen(Cell from, int place) =>
        place != Around / 2 && Tile(from, place) is { IsUnderClouds: false, IsBackground: false, IsNotPlayable: false, TileType: not GlobalEnums.TileType.hole };
}
