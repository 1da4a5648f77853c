/*
 * Lays twenty things and a duck on a field of five by four tiles and adds a StoppedDay, so that
 * their lights can be looked at in the dark.
 */
using Engine;
using Qel.Vo;
using Qel.Vo.Data;
using static Qel.Vo.ActorStaticType;

namespace Gallery.Pages;

/// <summary>Things that shine in the dark.</summary>
sealed class Night : PlacePage
{
    static readonly ActorStaticType[] _things =
    [
        Birdhouse_1, Birdhouse_2, Birdhouse_3, Birdhouse_4, Birdhouse_5, Mushrooms_2_1, Mushrooms_2_2, Mushrooms_2_3, Mushrooms_2_4, Mushrooms_2_5,
        Dark_tree_1, Dark_tree_2, Dark_tree_3, Dark_tree_4, Stone_2, Mushroom_tree_1, DragonTrees_4, Plant_4, chicken_egg1, Log_3,
    ];

    protected override MapData Map
    {
        // Builds a new map on each read, so changes to one don't reach the next.
        get
        {
            var map = Land.Map(0, -2, -2, GlobalEnums.TileSubType.CampGrass, [.. Enumerable.Repeat(".....", 4)]);
            // Pairs things with tiles in order and stops at the shorter list: a twenty-first thing
            // would need another row, or it would be left out silently.
            foreach (var (thing, tile) in _things.Zip(map.Tiles)) map.StaticObjects.Add(ActorDataCreator.GenerateStaticItemData(tile.position, thing));
            map.DynamicObjects.Add(new AnimalItemData(ActorDynamicType.duck3, new(-3.2f, .9f, 0), startEnergy: 0));
            return map;
        }
    }

    protected override Task Play(SceneObject guide)
    {
        guide.Add(new StoppedDay(22));
        return Task.CompletedTask;
    }
}
