namespace Qel.Vo.AI;

/// <summary>Runs its children in order until one succeeds.</summary>
public sealed class Selector : Branch
{
    public override NodeStates OnUpdate() => GoOnWhile(NodeStates.FAILURE);
}
