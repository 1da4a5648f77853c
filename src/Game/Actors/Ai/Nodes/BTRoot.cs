namespace Qel.Vo.AI;

/// <summary>Does all its children in order, whatever becomes of them.</summary>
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
