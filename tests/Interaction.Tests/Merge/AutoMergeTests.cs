using static Qel.Vo.ActorStaticType;

namespace Interaction.Tests.Merge;

/// <summary>The button that merges everything on the field at once.</summary>
public sealed class AutoMergeTests() : MergeTest(0, "......", "......", "#####o")
{
    static AutoMergeController Offers => Scene.AllOpen[0].Container.Get<AutoMergeController>();

    static string Say(OrderedDictionary<ActorStaticType, AutoMergeActorInfo> offers) =>
        string.Join("; ", offers.Select(offer => $"{offer.Value.Count} {offer.Key} for {string.Join(" ", offer.Value.ActorsParent.Select(used => $"{used.Value} {used.Key}"))}"));

    [Fact]
    public void Only_what_is_theirs_and_sure_to_grow_is_offered()
    {
        PutAll(Plant_1, (0, 1), (1, 1), (2, 1), (3, 1), (4, 1), (5, 1), (0, 2));
        PutAll(Bone_1, (1, 2), (2, 2), (3, 2));
        PutAll(Stone_1, (0, 0), (1, 0), (2, 0));
        Assert.Equal(("2 Plant_2 for 6 Plant_1", "2 Plant_2 for 5 Plant_1"), (Say(Offers.GetSimpleMergeActors()), Say(Offers.GetBonusMergeActors())));
        foreach (var plant in Layer.StaticActors.Where(actor => actor.StaticData!.ObjectType == Plant_1).Take(3).ToList()) Layer.DestroyActor(plant, 0);
        Assert.Equal(("1 Plant_2 for 3 Plant_1", ""), (Say(Offers.GetSimpleMergeActors()), Say(Offers.GetBonusMergeActors())));
        Layer.Clear();
        PutAll(chicken_egg1, (0, 1), (1, 1), (2, 1));
        Assert.Empty(Offers.GetSimpleMergeActors());
    }
}
