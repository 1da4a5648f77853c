namespace Qel.Vo.AI;

/// <summary>Fails until a random time has passed, and succeeds once then.</summary>
public sealed class RandomDelay(float minDelay, float maxDelay) : BTNode
{
    double _targetTime;

    public override NodeStates OnUpdate()
    {
        if (_targetTime == 0) _targetTime = Clock.Seconds + Chance.Between(minDelay, maxDelay);
        if (Clock.Seconds <= _targetTime) return NodeStates.FAILURE;
        _targetTime = 0;
        return NodeStates.SUCCESS;
    }
}
