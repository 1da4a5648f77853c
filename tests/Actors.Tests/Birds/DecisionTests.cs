using Engine;
using Qel.Vo.AI;

namespace Actors.Tests.Birds;

public sealed class DecisionTests : IDisposable
{
    readonly HeadlessHost _game = new(() => new SceneObject());

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(NodeStates.FAILURE, NodeStates.SUCCESS)]
    [InlineData(NodeStates.SUCCESS, NodeStates.FAILURE)]
    [InlineData(NodeStates.RUNNING, NodeStates.FAILURE)]
    public void The_opposite_of_what_still_runs_is_a_failure(NodeStates deed, NodeStates answer) => Assert.Equal(answer, BT.Inverter(() => deed).OnUpdate());

    [Fact]
    public void A_pause_is_over_once_and_begins_again()
    {
        var pause = BT.RandomDelay(1, 2);
        Assert.Equal(NodeStates.FAILURE, pause.OnUpdate());
        _game.Run(.9f);
        Assert.Equal(NodeStates.FAILURE, pause.OnUpdate());
        _game.Run(1.2f);
        Assert.Equal(NodeStates.SUCCESS, pause.OnUpdate());
        Assert.Equal(NodeStates.FAILURE, pause.OnUpdate());
    }
}
