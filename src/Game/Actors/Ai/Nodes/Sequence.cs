namespace Qel.Vo.AI;

/// <summary>Runs its children in order until one fails.</summary>
public sealed class Sequence : Branch
{
    public override NodeStates OnUpdate() => GoOnWhile(NodeStates.SUCCESS);
}
