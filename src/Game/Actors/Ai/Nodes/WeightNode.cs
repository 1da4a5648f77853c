namespace Qel.Vo.AI;

/// <summary>Gives a child its weight in a random choice.</summary>
public class WeightNode(BTNode _actionNode, float weight) : BTNode
{
    public float Weight { get; set; } = weight;

    public override void OnStart() => _actionNode.OnStart();

    public override NodeStates OnUpdate() => _actionNode.OnUpdate();

    public override void OnEnd() => _actionNode.OnEnd();
}
