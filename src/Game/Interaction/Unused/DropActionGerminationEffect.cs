namespace Qel.Vo;

/// <summary>Creates plants on a cell and lets them leap onto the nearest free land, one after the other.</summary>
public sealed class DropActionGerminationEffect : DropAction
{
    IReadOnlyList<ActorStaticType> _targetActors = [];
    Cell _startPos;
    float _pauseDuration;

    /// <summary>Sets the plants, and the seconds that all of them take together.</summary>
    public DropActionGerminationEffect Configurate(Cell startPos, float duration, params IReadOnlyList<ActorStaticType> plants)
    {
        (_startPos, _targetActors, _pauseDuration) = (startPos, plants, duration / plants.Count);
        return this;
    }

    public override bool IsContainActor(Actor actor) => false;

    public override IEnumerator<Wait> Launch(IPlaygroundLayersContainer core, DragAndDropProcess dropProcess)
    {
        foreach (var plant in _targetActors)
        {
            yield return Wait.Seconds(_pauseDuration);
            if (!core.GroundLayer.TryFindTilePosForActor(plant, _startPos, out var cell))
            {
                new ActorStaticSpawnFailEvent().Invoke();
                break;
            }
            core.ActorsLayer.SpawnNewStaticActor(plant, cell, SpawnCause.Undefined)?.LeapOut(core.ActorsLayer.CellConverter.CellToWorld(_startPos));
        }
        yield return Wait.Seconds(Actor.ShiftTime);
    }
}
