namespace Qel.Vo;

/// <summary>Fits the info strip to its texts: long ones are broken into lines of similar length. Keeps the strip clear of the buttons at the lower edge.</summary>
public sealed class BottomPanelTextResizer : ResizeNode
{
    const float LongestLine = 330, ShortestLine = 150, Step = 10, AboveButtons = 118;

    /// <summary>The distance between the strip and the lower edge of the screen.</summary>
    internal const float FromEdge = 12;

    internal SceneObject _strip = null!, _bird = null!;
    internal Text _name = null!, _description = null!;
    internal SceneObject? _targetAtLeft, _targetAtRight;

    public override void CalculateFit()
    {
        var bird = _bird.Active ? _bird.Rect.Measure().X : 0;
        var wanted = Math.Clamp(MathF.Ceiling(MathF.Max(_name.Measure().X, MathF.Max(Line(), bird))), ShortestLine, LongestLine);
        Object.Width(wanted);
        var (from, to) = RoomBetweenTargets();
        var tooLong = _strip.Rect.Measure().X - (to - from);
        if (tooLong > 0) Object.Width(MathF.Max(MathF.Max(NarrowestName(), bird), wanted - tooLong));
        var half = _strip.Rect.Measure().X / 2;
        // The strip is centred if possible, or else moved sideways. Without enough room it goes above the buttons.
        if (half * 2 <= to - from) _strip.At(Bottom, Math.Clamp(0, from + half, to - half), FromEdge);
        else
        {
            Object.Width(wanted);
            _strip.At(Bottom, 0, AboveButtons);
        }
    }

    // Narrowest width at which the name takes two lines at most.
    float NarrowestName()
    {
        var (width, twoLines) = (ShortestLine, _name.Measure().Y * 2 + 1);
        while (width < LongestLine && _name.Measure(width).Y > twoLines) width += Step;
        return width;
    }

    float Line()
    {
        if (!_description.Object.Active) return 0;
        var width = _description.Measure().X;
        if (width <= LongestLine) return width;
        var height = _description.Measure(LongestLine).Y;
        width = LongestLine;
        while (width > ShortestLine && _description.Measure(width - Step).Y <= height) width -= Step;
        return width;
    }

    // Measured from the middle of the screen.
    (float From, float To) RoomBetweenTargets()
    {
        var half = Screen.Size.X / Screen.Scale / 2;
        return (Taken(_targetAtLeft) - half, half - Taken(_targetAtRight));

        static float Taken(SceneObject? buttons) => buttons is { Active: true } && buttons.Rect.Measure().X is > 0 and var width ? MathF.Abs(buttons.Rect.Offset.X) + width + FromEdge : FromEdge;
    }
}
