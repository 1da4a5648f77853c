/*
 * Plants eleven producers in a garden and hurries time along so that their work can be watched.
 * Garden makes the map; Play then sends a time tick every half second and taps water that is
 * ready.
 */
using Engine;
using Qel.Utils;
using Qel.Vo;
using Qel.Vo.Data;
using static Qel.Vo.ActorStaticType;

namespace Gallery.Pages;

/// <summary>All producers, on a day that passes in a minute. Water is tapped when there is some.</summary>
sealed class Producers : PlacePage
{
    protected override int UsualLevel => 1;
    protected override MapData Map => Garden();

    protected override async Task Play(SceneObject guide)
    {
        while (true)
        {
            await Wait.Seconds(.5f);
            // Half a second stands for 12 minutes: 120 rounds in a minute make 1440, a whole day.
            new TimeTickEvent(12).Invoke();
            // Taps at most one thing a round, the first that has both a tap action and water; with
            // none, the round does nothing.
            FieldHost.Field.ActorsLayer.StaticActors.Find(thing => thing.HaveTapAction() && thing.Object.Find<OnTapWater>() != null)?.OnTapAction();
        }
    }

    static MapData Garden()
    {
        var map = Land.Map(1, -6, -5, GlobalEnums.TileSubType.Default,
        [
            "oooooooooooo",
            "oooooooooooo",
            "oo........oo",
            "oo........oo",
            "oo........oo",
            "oo........oo",
            "oo........oo",
            "oo........oo",
            "oooooooooooo",
            "oooooooooooo",
        ]);
        // Gives the same lock to each tile that can be healed, whichever row it comes from.
        foreach (var tile in map.Tiles.Where(tile => tile.IsCanBeHealed())) tile.EnergyLock = 6;
        (ActorStaticType Type, int X, int Y)[] things =
        [
            (Puddle_1, -4, -3), (Water_generator_1, -1, -3), (DragonTrees_4, 2, -3), (Dead_tree_1, -4, 0), (Dark_tree_1, 2, 0),
            (Mushroom_bushes_1, -4, 2), (Mushrooms_4, 3, 2), (Quest_fountain, -1, 0), (Weather_hill, 0, 3), (Fruit_tree_1, -2, 2), (Fountain_unblocked, 1, -1),
        ];
        map.StaticObjects.AddRange(things.Select(thing => ActorDataCreator.GenerateStaticItemData(new(thing.X, thing.Y), thing.Type)));
        return map;
    }
}
