namespace Qel.Vo.AI;

/// <summary>Runs all children in order, whether they succeed or fail.</summary>
public sealed class BTRoot : Branch
{
    public override NodeStates OnUpdate()
    {
        for (; ActiveChild < children.Length; ActiveChild++)
            if (children[ActiveChild].OnUpdate() == NodeStates.RUNNING) return NodeStates.RUNNING;
        ActiveChild = 0;
        return NodeStates.SUCCESS;
    }
}
