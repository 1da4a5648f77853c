namespace Qel.Vo;

public static class UiRectHelper
{
    public enum StretchAnchorAlign
    {
        Left,
        Middle,
        Right,
    }

    /// <summary>Stretches the rectangle to its parent's height, and aligns it to the left, middle or right.</summary>
    public static void ApplyAnchorStretchHorizontal(this Engine.Rect target, StretchAnchorAlign align)
    {
        var x = (float)align / 2;
        (target.Pivot, target.AnchorMin, target.AnchorMax) = (new(x, .5f), new(x, 0), new(x, 1));
    }
}
