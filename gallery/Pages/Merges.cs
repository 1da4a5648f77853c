/*
 * Fills a field with four groups of things, merges the groups one at a time, clears the field and
 * begins again, without end. Play drives it all, and Put only spreads one type over several cells
 * through the inherited method for a single thing.
 */
using Engine;
using Qel.Vo;
using Qel.Vo.Data;
using static Qel.Vo.ActorStaticType;

namespace Gallery.Pages;

/// <summary>Merges of three, of five, of eggs, and on dead land, one after the other.</summary>
sealed class Merges : PlacePage
{
    protected override MapData Map => Land.Map(0, -5, -4, GlobalEnums.TileSubType.CampGrass, [.. Enumerable.Repeat("..........", 6), "..####....", "..ooo.....", ".........."]);

    protected override async Task Play(SceneObject guide)
    {
        var container = guide.Scene!.Container;
        while (true)
        {
            Put(Plant_3, (-4, 3), (-4, 2), (-3, 2));
            Put(Stone_2, (0, 3), (1, 3), (0, 2), (1, 2), (2, 2));
            Put(chicken_egg1, (3, 1), (4, 1), (4, 0));
            Put(Log_1, (-3, -2), (-2, -2), (-1, -2));
            await Wait.Seconds(1.5f);
            // One cell out of each group placed above, in the same order. A cell that holds
            // nothing of its group would leave that group unmerged.
            foreach (var cell in new Cell[] { new(-4, 2), new(1, 2), new(4, 1), new(-2, -2) })
            {
                foreach (var merge in container.Get<MergeController>().TryMergeAtTile(cell))
                    GlobalRoutineHolder.StartNewRoutine(merge.Launch(FieldHost.Field, container.New<DragAndDropProcessStatic>()));
                await Wait.Seconds(1.5f);
            }
            // Empties the cells before the next round fills the same ones.
            FieldHost.Field.ActorsLayer.Clear();
            await Wait.Seconds(.3f);
        }
    }

    static void Put(ActorStaticType type, params (int X, int Y)[] cells)
    {
        foreach (var (x, y) in cells) Put(type, x, y);
    }
}
