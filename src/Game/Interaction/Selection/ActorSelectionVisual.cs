namespace Qel.Vo;

/// <summary>One cell of a frame: a filled tile, with a line on each side where the frame ends.</summary>
public sealed class ActorSelectionVisual : Component
{
    readonly Figure _fill = Figure(Art.mark_fill);
    readonly (Cell Side, Figure Line)[] _borders = [.. Directions.Directions4.Select(side => (side, Figure(Art.mark_line)))];

    public ActorSelectionVisual()
    {
        Build(new SceneObject(null, [_fill, .. _borders.Select(border => border.Line.Object)]));
        // The picture shows the line on the lower right, so it is mirrored for the other sides.
        foreach (var (side, line) in _borders) line.Object.Scale = new(side.X < 0 || side.Y > 0 ? -1 : 1, side.X > 0 || side.Y > 0 ? -1 : 1, 1);
    }

    public void Configurate(Cell formPos, ICollection<Cell> formMap, Actor actor)
    {
        var standsOnCells = actor is ActorStatic;
        _fill.Sprite = standsOnCells ? Art.mark_fill : Art.mark_ring;
        foreach (var (side, line) in _borders) line.Enabled = standsOnCells && !formMap.Contains(formPos + side);
    }

    public void SetVisual(SelectionVisualState visualState)
    {
        _fill.Colour = visualState.FillColor;
        _fill.Alpha = visualState.IsDashBorder ? .5f : 1;
        foreach (var (_, line) in _borders) (line.Sprite, line.Colour) = (visualState.IsDashBorder ? Art.mark_dash : Art.mark_line, visualState.BordersColor);
    }
}
