using Qel.Vo.EditorLogic;

namespace Game.Tests.DevTools;

public sealed class LevelDrawingTests
{
    public LevelDrawingTests() => GameContent.List();

    [Fact]
    public void What_nobody_changes_is_written_as_it_was()
    {
        var levels = DrawnPlaces.Levels();
        Assert.Equal(Enumerable.Range(1, levels.Count), levels.Keys);
        Assert.All(levels.Values, drawing => Assert.Equal(drawing, $"{new LevelDrawing(drawing)}"));
    }

    [Fact]
    public void Ground_and_things_can_be_changed()
    {
        var drawing = new LevelDrawing("3  Summer  x from -1  lock 2\n   1 o.\n   0  .\n50 -1,1 0,0 | 4 0,1");
        drawing.Paint(new(-2, 1), '#');
        drawing.Put(ActorStaticType.Plant_1, new(0, 0));
        drawing.Put(ActorStaticType.Plant_1, new(5, 5));
        drawing.Paint(new(-1, 1), LevelDrawing.NoGround);
        Assert.Equal("3  Summer  x from -2  lock 2\n   1 # .\n   0   .\n4 0,1 0,0", $"{drawing}");
    }
}
