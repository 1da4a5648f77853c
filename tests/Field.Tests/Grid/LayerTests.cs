/*
 * Checks how a PlaygroundLayer keeps at most one thing per cell, and what removing, destroying and
 * clearing do to it. Shelf and Thing are empty classes that only make the layer and its content
 * usable in a scene.
 */
namespace Field.Tests.Grid;

public sealed class LayerTests
{
    static readonly Cell _cell = new(2, 3);

    [Fact]
    public void A_cell_holds_one_thing_until_it_is_gone()
    {
        var (layer, one, other) = (new Shelf(), new Thing(), new Thing());
        using var host = new HeadlessHost(() => Words.Layers([layer, one, other]));
        host.Run();
        Assert.True(layer.AddTile(_cell, one));
        Assert.Empty(host.Errors);
        // Adding the same thing again succeeds but is reported. Another thing and null are refused
        // and reported too, which makes three errors.
        Assert.True(layer.AddTile(_cell, one));
        Assert.False(layer.AddTile(_cell, other));
        Assert.False(layer.AddTile(new(0, 0), null));
        Assert.Equal(3, host.Errors.Count);
        // RemoveAt does nothing unless the given thing is the one in the cell.
        layer.RemoveAt(_cell, other);
        Assert.Same(one, layer.GetTileAt(_cell));
        Assert.Null(layer.GetTileAt<Shelf>(_cell));
        Assert.False(layer.IsPositionFreeForAdding(_cell, other));

        one.Object.Destroy();
        host.Run();
        // The entry outlives the destroyed thing, so Contains still says yes, while the cell
        // already counts as free and can be filled again.
        Assert.True(layer.Contains(_cell));
        Assert.True(layer.IsPositionFreeForAdding(_cell, other));
        Assert.True(layer.AddTile(_cell, other));
        layer.RemoveAt(_cell, other);
        Assert.False(layer.Contains(_cell));
    }

    [Fact]
    public void A_cleared_layer_destroys_what_it_held_when_asked_to()
    {
        var layer = new Shelf();
        using var host = new HeadlessHost(() => Words.Layers([layer]));
        host.Run();
        var thing = layer.SpawnIn(() => new Thing(), new(4, 5, 0));
        Assert.Equal(new Vector3(4, 5, 0), thing.Object.WorldPosition);
        layer.AddTile(_cell, thing);
        // False only empties the cells; the thing lives on.
        layer.ClearLayer(false);
        host.Run();
        Assert.True(thing.IsAlive());
        Assert.False(layer.Contains(_cell));
        // The thing is in no cell any more and is destroyed all the same, so clearing doesn't go
        // by the cells alone.
        layer.ClearLayer(true);
        host.Run();
        Assert.False(thing.IsAlive());
    }

    sealed class Shelf : PlaygroundLayer;

    sealed class Thing : Component;
}
