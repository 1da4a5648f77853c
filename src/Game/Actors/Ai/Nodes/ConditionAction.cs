namespace Qel.Vo.AI;

/// <summary>Runs its child only while the condition is true.</summary>
public sealed class ConditionAction(BTConditionDelegate condition, BTNode _children) : Condition(condition)
{
    public override NodeStates OnUpdate() => base.OnUpdate() is var answer and not NodeStates.SUCCESS ? answer : _children.OnUpdate();
}
