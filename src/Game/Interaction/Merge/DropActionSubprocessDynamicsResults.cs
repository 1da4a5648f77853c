namespace Qel.Vo;

/// <summary>Lets birds and other moving things hatch out of a merge.</summary>
public sealed class DropActionSubprocessDynamicsResults(DropActionMergeStatic _dropAction, IPlaygroundLayersContainer _core) : DropActionSubprocess
{
    public static List<ActorDynamicType> FindAllDynamics(IEnumerable<Enum> items) => [.. items.OfType<ActorDynamicType>()];

    public override IEnumerator<Wait> Process(DragAndDropProcess dropProcess)
    {
        var (hatched, points, centre) = (new List<ActorDynamic>(), 0, _dropAction.WorldPosition);
        foreach (var type in FindAllDynamics(_dropAction.MergeResults))
        {
            if (type == ActorDynamicType.Big_bubble || _core.ActorsLayer.SpawnNewDynamicActor(type, centre, _dropAction.ChainReaction, true) is not { } actor) continue;
            points += (actor.Data as AnimalItemData)?.AnimalPoint ?? 0;
            actor.IsOnSpawnLock = true;
            hatched.Add(actor);
        }
        if (hatched.Count > 0) new OnMergeAnyActorsEvent().Invoke();
        if (points > 0) new BirdPowerTextEffectEvent(centre, points).Invoke();
        yield return Wait.For(new DropActionSpawnDynamics(hatched).Process(dropProcess));
    }
}
