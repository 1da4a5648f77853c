namespace Qel.Vo.UI;

/// <summary>Holds the row of parts on a button. When the row is too wide, all parts get smaller together, so that a word is not dwarfed by its price.</summary>
sealed class ButtonRow : Layout
{
    // When this is not enough, the text breaks or shrinks further.
    const float LeastScale = .75f;

    protected override Vector2 Natural(float width) => Parts[0].Rect.Measure(width);

    protected override void Arrange(Box area)
    {
        var row = Parts[0];
        var scale = Math.Clamp(area.Size.X / Math.Max(1, row.Rect.Measure().X), LeastScale, 1);
        var half = area.Size / scale / 2;
        row.Scale = new(scale);
        Place(row, new(area.Centre - half, area.Centre + half));
    }
}
