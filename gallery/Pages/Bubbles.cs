using Engine;
using Qel.Vo;
using Qel.Vo.Data;
using static Qel.Vo.ActorStaticType;

namespace Gallery.Pages;

/// <summary>Bubbles of all kinds, and things that drift over the field or were left there because the storage was full.</summary>
sealed class Bubbles : PlacePage
{
    static readonly ActorStaticType[][] _held = [[water_1], [Coin_gold, Coin_gold], [Birdhouse_1], [Quest_fountain], [Goose_nest, Plant_3, Crystals_1]];

    static readonly ActorDynamicType[] _drifting =
        [ActorDynamicType.Ad_bubble, ActorDynamicType.Cloud, ActorDynamicType.fly_fluff, ActorDynamicType.Fly_fruit_leaf, ActorDynamicType.Stone_fly_seed];

    protected override MapData Map => Land.Map(0, 0, 0, GlobalEnums.TileSubType.CampGrass, [.. Enumerable.Repeat("......", 6)]);

    protected override Task Play(SceneObject guide)
    {
        var layer = FieldHost.Field.ActorsLayer;
        foreach (var (x, held) in _held.Index()) layer.SpawnNewBubbleWithItems(At(x, 4), held);
        foreach (var (x, type) in _drifting.Index()) layer.SpawnNewDynamicActor(type, At(x, 2), false, false);
        var site = new ConstructionItemData(default, Birdhouse_construction) { ConstructingBuilding = Coin_storage_1 };
        layer.SpawnNewBubbleWithDrop(At(5, 4), site);
        var big = (BigBubbleItemData)ActorDataCreator.GenerateDynamicItemData(ActorDynamicType.Big_bubble, At(5, 2));
        big.AddToSpawn(Plant_5);
        layer.AddItemToGame(big, SpawnCause.Undefined);
        foreach (var (x, type) in ((ResourceType[])[ResourceType.Coin, ResourceType.Stone, ResourceType.Energy]).Index())
            layer.AddItemToGame(new StaticExtraResourceItemData(new(x * 2, 0)) { Count = 120, ResourceType = type }, SpawnCause.Undefined);
        return Task.CompletedTask;

        Vector3 At(int x, int y) => layer.CellConverter.CellToWorld(new(x, y));
    }
}
