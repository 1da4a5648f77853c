/*
 * Paints a picture on a Skia canvas from the callbacks of the walk, which hand over each shape
 * with its resolved look and full placement. Draw is the way in: it makes a brush for one walk,
 * runs it and disposes of it. Paint draws the fill and then the stroke, while BeginLayer and
 * EndLayer enclose clipped or fading content. One SKPaint serves all shapes, so whatever a shape
 * sets on it has to be replaced or reset for the next.
 */
using SkiaSharp;

namespace Engine;

/// <summary>Draws a picture, a named group, or a piece of a puppet.</summary>
sealed class SvgBrush : SvgWalk, IDisposable
{
    readonly SKCanvas _canvas;
    readonly SvgPiece? _piece;
    /// <summary>
    /// Canvas save counts, one for each open layer.
    /// </summary>
    readonly Stack<int> _layers = [];
    readonly SKPaint _paint = new() { IsAntialias = true };

    /// <summary>
    /// A piece needs a walk through the whole picture, because its run number is counted along the
    /// way; the part is therefore dropped.
    /// </summary>
    SvgBrush(SKCanvas canvas, Sprite sprite, string? part, SvgPiece? piece) : base(sprite, piece == null ? part : null) => (_canvas, _piece) = (canvas, piece);

    /// <summary>The placement transforms picture units, y down, to pixels.</summary>
    internal static void Draw(SKCanvas canvas, Sprite sprite, string? part, SvgPiece? piece, in Matrix3x2 placement)
    {
        using var brush = new SvgBrush(canvas, sprite, part, piece);
        brush.Run(placement);
    }

    public void Dispose() => _paint.Dispose();

    /// <summary>
    /// A requested piece can lie in a hidden group, which the walk would otherwise skip.
    /// </summary>
    private protected override bool SeesHidden => _piece != null;

    private protected override void Paint(SvgElement shape, in SvgLook look, in Matrix3x2 placement, float opacity, SvgPiece piece)
    {
        if (_piece != null && _piece != piece) return;
        _canvas.SetMatrix(Matrix(placement));
        // Half of the stroke lies over the fill, so fading them separately would let the fill show
        // through. Both are drawn at full strength into a layer that fades once; a lone fill or
        // stroke takes the opacity directly.
        var isLayer = opacity < 1 && !look.Fill.IsNone && !look.Stroke.IsNone;
        if (isLayer) BeginLayer(null, placement, opacity);
        var alpha = isLayer ? 1 : opacity;
        if (!look.Fill.IsNone)
        {
            _paint.Style = SKPaintStyle.Fill;
            Ink(look.Fill, alpha * look.FillOpacity, shape);
            _canvas.DrawPath(shape.Shape!, _paint);
        }
        if (!look.Stroke.IsNone)
        {
            (_paint.Style, _paint.StrokeWidth, _paint.StrokeJoin, _paint.StrokeCap) = (SKPaintStyle.Stroke, look.Width, look.Join, look.Cap);
            Ink(look.Stroke, alpha, shape);
            using var dashes = look.Dashes == null ? null : SKPathEffect.CreateDash(look.Dashes, 0);
            _paint.PathEffect = dashes;
            _canvas.DrawPath(shape.Shape!, _paint);
            _paint.PathEffect = null;
        }
        if (isLayer) EndLayer();
    }

    private protected override void BeginLayer(SvgElement? outline, in Matrix3x2 placement, float opacity)
    {
        // Save returns the count before saving, so one RestoreToCount undoes both this and the
        // SaveLayer below.
        _layers.Push(_canvas.Save());
        if (outline?.Shape != null)
        {
            _canvas.SetMatrix(Matrix(outline.Placement * placement));
            _canvas.ClipPath(outline.Shape, antialias: true);
        }
        if (opacity >= 1) return;
        using var fading = new SKPaint { Color = SKColors.Black.WithAlpha(Alpha(opacity)) };
        _canvas.SaveLayer(fading);
    }

    private protected override void EndLayer() => _canvas.RestoreToCount(_layers.Pop());

    private protected override void Lay(Sprite sprite, in Matrix3x2 placement) => Draw(_canvas, sprite, null, null, placement);

    void Ink(SvgInk ink, float alpha, SvgElement shape)
    {
        _paint.Shader?.Dispose();
        _paint.Shader = ink.Gradient == null ? null : Gradient(ink.Gradient, shape.Shape!.TightBounds);
        _paint.Color = ink.Colour.WithAlpha(Alpha(alpha * ink.Colour.Alpha / 255));
    }

    // Creates a gradient from the centre of a shape to its edge.
    static SKShader Gradient(SvgElement gradient, SKRect area)
    {
        // Each child is a stop. The unit circle is stretched to the bounds: for a shape at 10,5 of
        // size 40 by 20, the centre .5,.5 lands on 30,15.
        var colours = gradient.Children.Select(s => SKColor.Parse(s["stop-color"]).WithAlpha(Alpha(s.Number("stop-opacity", 1)))).ToArray();
        var places = gradient.Children.Select(s => s.Number("offset")).ToArray();
        var fit = SKMatrix.CreateScale(area.Width, area.Height).PostConcat(SKMatrix.CreateTranslation(area.Left, area.Top));
        return SKShader.CreateRadialGradient(new(.5f, .5f), .5f, colours, places, SKShaderTileMode.Clamp, fit);
    }

    static byte Alpha(float share) => (byte)(Math.Clamp(share, 0, 1) * 255 + .5f);

    /// <summary>
    /// Matrix3x2 multiplies row vectors and SKMatrix column vectors, so M21 and M12 change places.
    /// </summary>
    internal static SKMatrix Matrix(in Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);
}
