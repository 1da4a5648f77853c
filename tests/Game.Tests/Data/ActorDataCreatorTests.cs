namespace Game.Tests;

public sealed class ActorDataCreatorTests
{
    // Types of the camp and of trips. A type of a trip can have another record than its twin in the camp.
    [Theory]
    [InlineData(ActorStaticType.grass_1, typeof(StaticItemData))]
    [InlineData(ActorStaticType.MAD_grass_1, typeof(CollectableItemData))]
    [InlineData(ActorStaticType.MAD_Birdhouse_1, typeof(BirdhouseItemData))]
    [InlineData(ActorStaticType.ATL_Puddle_1, typeof(StaticTransformItemData))]
    [InlineData(ActorStaticType.ATL_dodo_nest, typeof(SingleItemStaticSpawnerData))]
    [InlineData(ActorStaticType.MAD_Fountain_unblocked, typeof(StaticItemData))]
    [InlineData(ActorDynamicType.pheasant4, typeof(AnimalItemData))]
    [InlineData(ActorDynamicType.Enemy_bug_5, typeof(DynamicEnemyItemData))]
    [InlineData(ActorDynamicType.MAD_Cloud, typeof(CloudItemData))]
    public void Each_type_saves_its_own_record(Enum type, Type record)
    {
        var data = ActorDataCreator.GenerateItemData(type);
        Assert.Equal((record, type), (data.GetType(), data.CurType));
    }

    [Fact]
    public void A_resource_is_no_field_object() =>
        Assert.Throws<ArgumentOutOfRangeException>(() => ActorDataCreator.GenerateItemData(ResourceType.Coin));
}
