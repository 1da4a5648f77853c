using Engine;
using Qel.Vo;
using Qel.Vo.Data;

namespace Gallery.Pages;

/// <summary>Birds of all sizes with all kinds of work: harvesting, building, fighting, and a house to rest in.</summary>
sealed class BirdLife : PlacePage
{
    static readonly ActorDynamicType[] _kinds =
    [
        ActorDynamicType.chicken1, ActorDynamicType.chicken2, ActorDynamicType.chicken3, ActorDynamicType.chicken4,
        ActorDynamicType.duck1, ActorDynamicType.duck3, ActorDynamicType.Owl_3, ActorDynamicType.Turkey4,
    ];

    static readonly (ActorStaticType, int X, int Y)[] _things =
    [
        (ActorStaticType.Plant_3, 1, 6), (ActorStaticType.Plant_5, 4, 7), (ActorStaticType.Stone_2, 2, 3), (ActorStaticType.Plant_2, 6, 3), (ActorStaticType.Stone_1, 5, 1),
        (ActorStaticType.Birdhouse_3, 7, 6), (ActorStaticType.Deep_cave_1, 1, 1),
    ];

    protected override MapData Map => Land.Map(0, 0, 0, GlobalEnums.TileSubType.CampGrass, [.. Enumerable.Repeat(".........", 8), "........o"]);

    protected override Task Play(SceneObject guide)
    {
        var (layer, ground) = (FieldHost.Field.ActorsLayer, FieldHost.Field.GroundLayer);
        foreach (var (type, x, y) in _things) layer.SpawnNewStaticActor(type, new(x, y), SpawnCause.Undefined);
        layer.AddItemToGame(new ConstructionItemData(new(4, 4), ActorStaticType.Birdhouse_construction) { ConstructingBuilding = ActorStaticType.Coin_storage_1 }, SpawnCause.Undefined);
        foreach (var (i, kind) in _kinds.Index())
        {
            var bird = (ActorAnimal)layer.SpawnNewDynamicActor(kind, ground.CellConverter.CellToWorld(new(i % 4 * 2, i / 4 * 4)), false, false)!;
            // Gives each bird another energy, so that they tire one after the other.
            bird.DataAnimal!.CurrentEnergy = i;
        }
        return Task.CompletedTask;
    }
}
