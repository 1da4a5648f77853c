namespace Engine;

/// <summary>A named group of a picture, with its transformation relative to the parent group and to the canvas, y down. Parent is -1 when there is none.</summary>
readonly record struct SvgJoint(string Name, int Parent, Matrix3x2 Own, Matrix3x2 Rest, bool IsHidden);

/// <summary>A piece in drawing order, the joint that moves it (-1 for none), and the area that it covers, from the foot, y up.</summary>
readonly record struct SvgSlice(SvgPiece Piece, int Joint, Box Covered);

/// <summary>Measures a picture without drawing it.</summary>
sealed class SvgAnatomy : SvgWalk
{
    readonly bool _seesHidden;
    readonly Box _canvas;
    readonly List<SvgJoint> _joints = [];
    readonly List<SvgSlice> _slices = [];
    readonly Stack<int> _open = [];

    SvgAnatomy(Sprite sprite, string? part, bool seesHidden) : base(sprite, part)
    {
        (_canvas, _seesHidden) = (sprite.Canvas, seesHidden);
        Run(Matrix3x2.Identity);
    }

    internal SvgJoint[] Joints => [.. _joints];

    internal SvgSlice[] Slices => [.. _slices];

    /// <summary>Whether the picture has movable parts.</summary>
    internal bool IsPuppet { get; private set; }

    /// <summary>All joints and pieces, including hidden ones.</summary>
    internal static SvgAnatomy Of(Sprite sprite) => new(sprite, null, true);

    /// <summary>The visible area of a picture or part.</summary>
    internal static Box Covered(Sprite sprite, string? part)
    {
        var slices = new SvgAnatomy(sprite, part, false)._slices;
        return slices.Count == 0 ? default : slices.Aggregate(slices[0].Covered, (all, s) => all.With(s.Covered));
    }

    private protected override bool SeesHidden => _seesHidden;

    private protected override void Paint(SvgElement shape, in SvgLook look, in Matrix3x2 placement, float opacity, SvgPiece piece)
    {
        if (opacity <= 0 || look.Fill.IsNone && look.Stroke.IsNone) return;
        Add(piece, Cover(shape, look.Reach, placement));
    }

    private protected override void BeginPart(string name, in Matrix3x2 placement, bool isHidden, bool canMove)
    {
        IsPuppet |= canMove && name != "shadow";
        var parent = _open.Count > 0 ? _open.Peek() : -1;
        var own = parent >= 0 && Matrix3x2.Invert(_joints[parent].Rest, out var back) ? placement * back : placement;
        _open.Push(_joints.Count);
        _joints.Add(new(name, parent, own, placement, isHidden));
    }

    private protected override void EndPart() => _open.Pop();

    private protected override void Lay(Sprite sprite, in Matrix3x2 placement) => Add(new("", 0), sprite.Canvas.Flipped.Through(placement).Flipped);

    void Add(SvgPiece piece, Box covered)
    {
        covered = new(Vector2.Max(covered.Min, _canvas.Min), Vector2.Min(covered.Max, _canvas.Max));
        if (covered.Size.X <= 0 || covered.Size.Y <= 0) return;
        if (_slices.Count > 0 && _slices[^1].Piece == piece) _slices[^1] = _slices[^1] with { Covered = _slices[^1].Covered.With(covered) };
        else _slices.Add(new(piece, _open.Count > 0 ? _open.Peek() : -1, covered));
    }

    static Box Cover(SvgElement shape, float reach, in Matrix3x2 m)
    {
        var box = shape.Shape!.TightBounds;
        if (m.M12 != 0 || m.M21 != 0)
        {
            using var turned = new SkiaSharp.SKPath(shape.Shape);
            turned.Transform(SvgBrush.Matrix(m));
            box = turned.TightBounds;
        }
        else
        {
            var placed = new Box(new(box.Left, box.Top), new(box.Right, box.Bottom)).Through(m);
            box = new(placed.Min.X, placed.Min.Y, placed.Max.X, placed.Max.Y);
        }
        var round = reach * new Vector2(MathF.Sqrt(m.M11 * m.M11 + m.M21 * m.M21), MathF.Sqrt(m.M12 * m.M12 + m.M22 * m.M22));
        return new Box(new Vector2(box.Left, box.Top) - round, new Vector2(box.Right, box.Bottom) + round).Flipped;
    }
}
