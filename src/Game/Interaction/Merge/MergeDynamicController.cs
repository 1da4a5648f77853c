/*
 * Turns a held bird and its equal neighbours into one merge offer. TryMerge checks the held bird,
 * lets FindGroup collect the birds in reach, and fills a DropActionMergeAnimals with the group and
 * its results; nothing is merged here.
 */
namespace Qel.Vo;

/// <summary>Finds birds near the held one that are equal to it and can merge with it.</summary>
public sealed class MergeDynamicController(IPlaygroundLayersContainer core, DropActionFactory dropActionFactory, AnimalFieldLimitManager? _limitManager)
    : BasicMergeController(core, dropActionFactory)
{
    const int LeastCount = 3;

    public override Type GetMergeType() => typeof(ActorDynamic);

    /// <summary>
    /// The cell plays no part: distances and the merge position come from the held bird itself.
    /// </summary>
    public override List<DropAction> TryMerge(Actor? dragged, Cell cell)
    {
        if (dragged is not ActorAnimal { Config: { MergeActor: true, IsHaveEvolve: true } row } held) return [];
        // The player can pick up a bird that another drop is already merging.
        if (DragAndDropBuffer.IsActorInActions(held)) return [];
        var group = FindGroup(held, row.Type);
        if (group.Count < LeastCount)
        {
            new StopMergeAnimEvent().Invoke();
            return [];
        }
        // Four birds give one evolved and one kept; eight give three evolved and none kept.
        var (evolved, kept) = CalculateResults(group.Count);
        var merge = DropActionFactory.Create<DropActionMergeAnimals>().Configurate(held.TransformPosition);
        merge.AddResources(group);
        merge.AddResult(row.evolve, evolved);
        merge.AddResult(row.Type, kept);
        new MayMergeActorEvent(merge, held).Invoke();
        return [merge];
    }

    List<ActorAnimal> FindGroup(ActorAnimal held, ActorDynamicType type)
    {
        // Without the parameter the reach is 0, and only birds at exactly the held position pass.
        var (group, reach) = (new List<ActorAnimal>(), GeneralConfigStorage.Instance.GetGeneralParam("animal_merge_distance")?.FloatValue ?? 0);
        foreach (var actor in Core.ActorsLayer.DynamicActors)
            if (actor is ActorAnimal { CurrentBehaviour: null or IdleWaiting } animal && animal.DataDynamic!.ObjectType == type
                && !DragAndDropBuffer.IsActorInActions(animal)
                && _limitManager?.IsAnimalInHouse(animal) != true
                && Vector3.Distance(animal.TransformPosition, held.TransformPosition) <= reach) group.Add(animal);
        return group;
    }
}
