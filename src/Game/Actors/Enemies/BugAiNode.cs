namespace Qel.Vo;

/// <summary>Something that a bug does. The work itself is a routine of the bug, and tells here how it ended.</summary>
public abstract class BugAiNode(ActorBugEnemy bugEnemy, float moveDuration, ICellConverter cellConverter) : BTNode
{
    public ActorBugEnemy BugEnemy { get; } = bugEnemy;

    /// <summary>World units a second.</summary>
    public float MoveSpeed { get; } = moveDuration;
    public ICellConverter CellConverter { get; } = cellConverter;
    public NodeStates CurStatus { get; set; }

    public override void OnStart() => CurStatus = NodeStates.RUNNING;

    public override NodeStates OnUpdate() => CurStatus;
}
