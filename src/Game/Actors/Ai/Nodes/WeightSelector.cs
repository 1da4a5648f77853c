/*
 * Holds None in ActiveChild while no child is chosen. An update then draws one by weight and calls
 * its OnStart; later updates go to the same child until it returns something other than RUNNING,
 * when OnEnd is called and the choice is cleared.
 */
namespace Qel.Vo.AI;

/// <summary>Runs a randomly chosen child, and chooses again when that child has ended.</summary>
public sealed class WeightSelector : Branch
{
    const int None = -1;

    public WeightSelector() => ActiveChild = None;

    public override Branch Do(params BTNode[] children) =>
        Array.TrueForAll(children, child => child is WeightNode) ? base.Do(children) : throw new ArgumentException("Wrong type for weight branch");

    /// <summary>
    /// The 0 of the base would count as a chosen first child, whose OnStart would then be skipped.
    /// </summary>
    public override void Reset() => ActiveChild = None;

    public override NodeStates OnUpdate()
    {
        if (ActiveChild == None)
        {
            ActiveChild = Draw();
            if (ActiveChild == None)
            {
                Log.Warning("No child of a weighted choice can be chosen");
                return nodeState = NodeStates.FAILURE;
            }
            children[ActiveChild].OnStart();
        }
        var chosen = children[ActiveChild];
        nodeState = chosen.OnUpdate();
        if (nodeState == NodeStates.RUNNING) return nodeState;
        chosen.OnEnd();
        ActiveChild = None;
        return nodeState;
    }

    int Draw()
    {
        var sum = 0f;
        foreach (var child in children) sum += ((WeightNode)child).Weight;
        // With weights 1 and 3, a draw of 0.5 gives child 0 and a draw of 2.5 gives child 1. A
        // child of weight 0 is not chosen.
        var (draw, passed) = (Chance.Between(0, sum), 0f);
        for (var i = 0; i < children.Length; i++)
            if (draw < (passed += ((WeightNode)children[i]).Weight)) return i;
        return None;
    }
}
