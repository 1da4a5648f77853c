using Engine;
using Qel.Vo;
using Qel.Vo.AI;
using Qel.Vo.Data;
using static Qel.Vo.ActorStaticType;

namespace Gallery.Pages;

/// <summary>Houses, storages, hatcheries, construction sites, obstacles and producers side by side, each while it works.</summary>
sealed class Kinds : PlacePage
{
    static readonly (ActorStaticType, int X, int Y)[] _things =
    [
        (Birdhouse_1, 0, 6), (Birdhouse_3, 2, 6), (Coin_storage_1, 4, 6), (Stone_storage_2, 6, 6),
        (Incubator, 0, 4), (Incubator_2, 2, 4), (Stone_obstacle_1, 4, 4), (Deep_cave_1, 6, 4),
        (Water_generator_1, 0, 2), (Fruit_tree_1, 2, 2), (Mushroom_bushes_1, 4, 2), (Puddle_1, 6, 2),
        (Flower_bushes_1, 0, 0), (Toombstone_2, 2, 0), (Weather_hill, 4, 0), (Quest_fountain, 7, 1),
    ];

    protected override MapData Map => Land.Map(0, 0, 0, GlobalEnums.TileSubType.CampGrass, [.. Enumerable.Repeat(".........", 8)]);

    protected override async Task Play(SceneObject guide)
    {
        var layer = FieldHost.Field.ActorsLayer;
        foreach (var (type, x, y) in _things) layer.SpawnNewStaticActor(type, new(x, y), SpawnCause.Undefined);
        layer.AddItemToGame(new ConstructionItemData(new(8, 6), Birdhouse_construction) { ConstructingBuilding = Coin_storage_1 }, SpawnCause.Undefined);
        var (house, full) = ((ActorBirdhouse)layer.GetStaticActorAt(new Cell(0, 6))!, (ActorBirdhouse)layer.GetStaticActorAt(new Cell(2, 6))!);
        for (var i = 0; i < 4; i++)
        {
            var bird = (ActorAnimal)layer.SpawnNewDynamicActor(ActorDynamicType.duck1, house.TransformPosition, false, false)!;
            bird.DataAnimal!.CurrentEnergy = i / 2 * 3;
            (i < 2 ? house : full).OnAnimalEnterHouse(bird.AI);
        }
        ((IncubatorActor)layer.GetStaticActorAt(new Cell(2, 4))!).SetEgg(layer.SpawnNewStaticActor(goose_egg1, new(3, 5), SpawnCause.Undefined)!);
        var builder = (ActorAnimal)layer.SpawnNewDynamicActor(ActorDynamicType.chicken1, layer.CellConverter.CellToWorld(new(7, 5)), false, false)!;
        builder.TargetTile = layer.GetStaticActorAt(new Cell(8, 6))!.CurrentTileData;
        builder.AI.Switcher.SwitchToSequence(typeof(SpecificBuildingBehaviours), true);
        while (true)
        {
            await Wait.Seconds(2);
            (layer.GetStaticActorAt(new Cell(4, 4)) as ActorStaticEnemy)?.TakeDamage(1);
        }
    }
}
