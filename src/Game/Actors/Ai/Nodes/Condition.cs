/*
 * Asks its delegate again at each update and keeps the answer in nodeState.
 */
namespace Qel.Vo.AI;

public class Condition(BTConditionDelegate condition) : BTNode
{
    public override NodeStates OnUpdate() => nodeState = condition();

    public override string ToString() => $"Condition: {condition.Method.Name}";
}
