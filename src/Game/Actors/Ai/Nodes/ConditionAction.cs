namespace Qel.Vo.AI;

/// <summary>Its child has a turn only while the condition holds.</summary>
public sealed class ConditionAction(BTConditionDelegate condition, BTNode _children) : Condition(condition)
{
    public override NodeStates OnUpdate() => base.OnUpdate() is var answer and not NodeStates.SUCCESS ? answer : _children.OnUpdate();
}
