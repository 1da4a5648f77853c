namespace Qel.Vo;

/// <summary>The look of a frame.</summary>
public sealed class SelectionVisualState
{
    public Colour FillColor { get; internal set; } = Colour.White;
    public Colour BordersColor { get; internal set; } = Colour.White;
    public bool IsDashBorder { get; internal set; }
}
