namespace Qel.Vo.AI;

/// <summary>Succeeds when its action fails, and fails when it succeeds or is still running.</summary>
public sealed class Inverter(ActionNodeDelegate m_action) : ActionNode(m_action)
{
    public override NodeStates OnUpdate() => base.OnUpdate() == NodeStates.FAILURE ? NodeStates.SUCCESS : NodeStates.FAILURE;
}
