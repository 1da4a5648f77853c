using Engine;
using Qel.Vo;
using Qel.Vo.Data;

namespace Gallery.Pages;

/// <summary>One thing of every kind on a wide meadow, where each can be tapped, dragged and merged.</summary>
sealed class TestLevel : PlacePage
{
    const int Side = 56;

    protected override MapData Map => Land.Meadow(Side);

    protected override Task Play(SceneObject guide)
    {
        guide.Add(new TestLevelInitiator());
        return Task.CompletedTask;
    }
}
