namespace Qel.Vo;

/// <summary>The look of a frame.</summary>
public sealed class SelectionVisualState
{
    public Colour FillColor { get; internal set; }
    public Colour BordersColor { get; internal set; }
    public bool IsDashBorder { get; internal set; }
}
