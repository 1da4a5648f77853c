using Config.Tests;
using static Qel.Vo.ActorStaticType;
using static Qel.Vo.DynamicActorConfig.DynamicActorSubtype;

namespace Actors.Tests;

public sealed class DiscoveryTests : IDisposable
{
    readonly ActorsOpenedDatabase _database = new();

    public DiscoveryTests()
    {
        if (!PlayerProfile.IsConfigurated) PlayerProfile.Initialize(null);
        Tables.Fill(IngameActivityConfigStorage.Instance, new IngameActivityConfig { activity_type = IngameActivityType.Atlantis });
        Tables.Fill(ActorConfigStorage.Instance,
            ("static_objects",
            [
                new StaticActorConfig { Type = chicken_egg1, Merge_chain_id = 11, evolve_Dynamic = ActorDynamicType.chicken1 },
                new StaticActorConfig { Type = Chicken_nest, Level = 1, Subtype = StaticActorConfig.StaticActorSubtype.Nest },
                new StaticActorConfig { Type = Plant_1, Merge_chain_id = 1, Level = 1, Discovery_tab = (DiscoveryTabType)4 },
                new StaticActorConfig { Type = Plant_2, Merge_chain_id = 1, Level = 2 },
            ]),
            ("dynamic_objects", [new DynamicActorConfig { Type = ActorDynamicType.chicken1, Merge_chain_id = 11, Level = 1, Subtype = Bird }]),
            ("atl_static_objects", [new StaticActorConfig { Type = ATL_Plant_1, Level = 1, Discovery_tab = (DiscoveryTabType)4 }]));
        Play(0);
    }

    public void Dispose() => GameLevelManager.Reset();

    [Fact]
    public void A_type_is_new_once_and_only_where_it_is_kept()
    {
        Play(3);
        Assert.False(_database.TryAddActor(Plant_1, SpawnCause.Merge));
        Play(0);
        var unlocked = 0;
        using var observer = new Subscription(() => unlocked++);
        Assert.True(_database.TryAddActor(Plant_1, SpawnCause.Merge));
        Assert.False(_database.TryAddActor(Plant_1, SpawnCause.Merge));
        Assert.False(_database.TryAddActor(ResourceType.Coin, SpawnCause.Merge));
        Assert.False(_database.TryAddActor(null, SpawnCause.Merge));
        Assert.Equal(1, unlocked);
        Assert.Equal(Plant_1, Assert.Single(_database.ItemOpenedNotifications).CurActorType);
    }

    [Fact]
    public void The_library_of_a_place_shows_what_belongs_there()
    {
        foreach (var type in new Enum[] { chicken_egg1, Chicken_nest, Plant_1, Plant_2, ActorDynamicType.chicken1, ATL_Plant_1 }) Assert.True(_database.TryAddActor(type, SpawnCause.Undefined));
        _database.GetNotification(chicken_egg1)!.IsClaimed = true;
        Assert.Equal([chicken_egg1, Chicken_nest, Plant_1, ActorDynamicType.chicken1], _database.GetUnclaimedActors().Select(row => row.ObjectTypeGeneric));
        Assert.Equal(Chicken_nest, _database.GetFirstUnclaimedNotification(IngameActivityType.None)?.CurActorType);
        _database.GetNotification(Plant_1)!.IsCollected = true;
        Assert.DoesNotContain(_database.GetUnclaimedActors(), row => row.ObjectTypeGeneric!.Equals(Plant_1));
        Play(20000);
        Assert.Equal([ATL_Plant_1], _database.GetUnclaimedActors().Select(row => row.ObjectTypeGeneric));
        Assert.Equal(ATL_Plant_1, _database.GetFirstUnclaimedNotification(IngameActivityType.Atlantis)?.CurActorType);
    }

    [Fact]
    public void Eggs_nests_and_top_levels_are_known_by_their_rows()
    {
        Assert.True(ActorsHelpers.IsEgg(chicken_egg1));
        Assert.False(ActorsHelpers.IsEgg(ActorDynamicType.chicken1));
        Assert.True(ActorsHelpers.IsNest(Chicken_nest));
        Assert.False(ActorsHelpers.IsNest(ActorDynamicType.chicken1));
        Assert.Equal([Plant_1], new Enum[] { chicken_egg1, Chicken_nest, Plant_1 }.Where(type => ActorsHelpers.GetActorLevelString(type, true) != ""));
        Assert.Equal("", ActorsHelpers.GetLocalizedDescription(ActorDynamicType.chicken1));
        Assert.False(ActorsHelpers.IsTopLevelOnMerge(ActorConfigStorage.Instance.GetActorConfig(Plant_1)!));
        Assert.True(ActorsHelpers.IsTopLevelOnMerge(ActorConfigStorage.Instance.GetActorConfig(Plant_2)!));
        Assert.False(ActorsHelpers.IsTopLevelOnMerge(ActorConfigStorage.Instance.GetActorConfig(Chicken_nest)!));
    }

    static void Play(int level) => GameLevelManager.CurLevelInstance = new() { _data = new() { ID = level } };

    sealed class Subscription : IDisposable
    {
        readonly Action _handler;

        internal Subscription(Action handler) => ActorsOpenedDatabase.OnItemUnlocked += _handler = handler;

        public void Dispose() => ActorsOpenedDatabase.OnItemUnlocked -= _handler;
    }
}
