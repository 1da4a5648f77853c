/*
 * Calls its delegate at each update and keeps the answer in nodeState.
 */
namespace Qel.Vo.AI;

public class ActionNode(ActionNodeDelegate m_action) : BTNode
{
    public override NodeStates OnUpdate() => nodeState = m_action();

    public override string ToString() => $"Action: {m_action.Method.Name}";
}
