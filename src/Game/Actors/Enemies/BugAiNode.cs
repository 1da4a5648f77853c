namespace Qel.Vo;

/// <summary>Base of the behaviours of a bug. A routine does the work and sets CurStatus when it has ended.</summary>
public abstract class BugAiNode(ActorBugEnemy bugEnemy, float moveDuration, ICellConverter cellConverter) : BTNode
{
    public ActorBugEnemy BugEnemy { get; } = bugEnemy;

    /// <summary>In world units per second.</summary>
    public float MoveSpeed { get; } = moveDuration;
    public ICellConverter CellConverter { get; } = cellConverter;
    public NodeStates CurStatus { get; set; }

    public override void OnStart() => CurStatus = NodeStates.RUNNING;

    public override NodeStates OnUpdate() => CurStatus;
}
