namespace Qel.Vo.AI;

/// <summary>Succeeds when its action fails. What is still running has not failed.</summary>
public sealed class Inverter(ActionNodeDelegate m_action) : ActionNode(m_action)
{
    public override NodeStates OnUpdate() => base.OnUpdate() == NodeStates.FAILURE ? NodeStates.SUCCESS : NodeStates.FAILURE;
}
