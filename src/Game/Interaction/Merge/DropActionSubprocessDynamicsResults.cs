/*
 * Spawns the dynamic results at the merge position, sums their bird points into one text effect,
 * and passes the spawned actors on to be spread out. It runs after the statics subprocess and
 * shares MergeResults with it, which is how it knows whether the merge still has to be reported.
 */
namespace Qel.Vo;

/// <summary>Creates the birds and other moving things that a merge gives.</summary>
public sealed class DropActionSubprocessDynamicsResults(DropActionMergeStatic _dropAction, IPlaygroundLayersContainer _core) : DropActionSubprocess
{
    public static List<ActorDynamicType> FindAllDynamics(IEnumerable<Enum> items) => [.. items.OfType<ActorDynamicType>()];

    public override IEnumerator<Wait> Process(DragAndDropProcess dropProcess)
    {
        var (hatched, points, centre) = (new List<ActorDynamic>(), 0, _dropAction.WorldPosition);
        foreach (var type in FindAllDynamics(_dropAction.MergeResults))
        {
            // Types skipped here stay in MergeResults but not in hatched, so the comparison of the
            // two counts below then fails.
            if (type == ActorDynamicType.Big_bubble || _core.ActorsLayer.SpawnNewDynamicActor(type, centre, _dropAction.ChainReaction, true) is not { } actor) continue;
            points += (actor.Data as AnimalItemData)?.AnimalPoint ?? 0;
            actor.IsOnSpawnLock = true;
            hatched.Add(actor);
        }
        // When the merge also gave standing things, their subprocess has already reported it.
        if (hatched.Count > 0 && hatched.Count == _dropAction.MergeResults.Count) TellOfMerge();
        if (points > 0) new BirdPowerTextEffectEvent(centre, points).Invoke();
        yield return Wait.For(new DropActionSpawnDynamics(hatched).Process(dropProcess));
    }

    void TellOfMerge()
    {
        new OnMergeAnyActorsEvent().Invoke();
        // Holds for 5 or 10 merged things, but not for 6.
        if (_dropAction.Resources.Count % DropActionSubprocessStaticsResults.BonusMergeCount == 0) new OnMerge5ActorsEvent(_dropAction.WorldPosition, _dropAction.StaticMergedType).Invoke();
    }
}
