/*
 * Walks the element tree of a picture and reports what it meets to a subclass. Run starts Enter at
 * the root. Enter resolves the style of an element, opens a part or layer if needed, lets
 * EnterInside descend or paint, and closes them in reverse order. Scope, look and placement are
 * handed down, whereas the current owner is shared by the walk and must be restored after each
 * part. Fields that a subclass uses in its callbacks must be set before Run.
 */
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Consecutive shapes of the same named group, drawn as one quad.</summary>
readonly record struct SvgPiece(string Part, int Run);

/// <summary>Visits the elements of a picture in drawing order, with links and style sheets resolved.</summary>
abstract class SvgWalk
{
    readonly SvgFile _file;
    /// <summary>
    /// From weakest to strongest: the common palette, the file's own sheet, then the lines of the
    /// sprite's palette.
    /// </summary>
    readonly List<SvgSheet> _sheets = [];
    /// <summary>
    /// Scratch list for Style, refilled for each element.
    /// </summary>
    readonly List<SvgRule> _rules = [];
    readonly string? _part;
    readonly SvgElement? _dyed;
    readonly string? _material;
    /// <summary>
    /// The nameless owner takes shapes that lie outside all named groups.
    /// </summary>
    Owner _owner = new("");

    /// <summary>With a part, only that named group is visited. The palette can have several lines, each a season, a material or CSS rules.</summary>
    private protected SvgWalk(Sprite sprite, string? part)
    {
        _file = SvgFile.Load(sprite.Name + ".svg");
        _part = part;
        _sheets.Add(SvgFile.Share("palette.css") ?? throw new FileNotFoundException("palette.css is missing."));
        _sheets.Add(_file.Sheet);
        // A line with a brace is CSS; otherwise a biome sheet is tried, then a class of
        // palette.css. Such a class dyes the first child of the root that has classes, and the
        // last one given wins.
        foreach (var palette in sprite.Palette?.Split('\n') ?? [])
        {
            if (palette.Contains('{')) _sheets.Add(new(palette));
            else if (SvgFile.Share($"biome-{palette}.css") is { } season) _sheets.Add(season);
            else if (!_sheets[0].Knows("." + palette)) throw new FormatException($"there is no palette \"{palette}\".");
            else (_dyed, _material) = (_file.Root.Children.Find(e => e.Classes.Length > 0), palette);
        }
    }

    /// <summary>A named group. A new run begins when shapes of another group lie between its own.</summary>
    sealed class Owner(string name)
    {
        internal readonly string Name = name;
        internal int Run;
        internal bool HasShapes;
    }

    private protected void Run(in Matrix3x2 placement) => Enter(_file.Root, SvgScope.None, new(), placement, _part == null, false);

    /// <summary>Called for each visible shape, with the piece to which it belongs.</summary>
    private protected abstract void Paint(SvgElement shape, in SvgLook look, in Matrix3x2 placement, float opacity, SvgPiece piece);

    /// <summary>Called when a named group begins. It can move when it was drawn round a joint.</summary>
    private protected virtual void BeginPart(string name, in Matrix3x2 placement, bool isHidden, bool canMove) { }

    private protected virtual void EndPart() { }

    /// <summary>Called when the following shapes are clipped by an outline or fade together.</summary>
    private protected virtual void BeginLayer(SvgElement? outline, in Matrix3x2 placement, float opacity) { }

    private protected virtual void EndLayer() { }

    /// <summary>Called for another picture that is embedded in this one.</summary>
    private protected virtual void Lay(Sprite sprite, in Matrix3x2 placement) { }

    /// <summary>Whether hidden named groups are visited too.</summary>
    private protected virtual bool SeesHidden => false;

    void Enter(SvgElement element, SvgScope above, SvgLook look, Matrix3x2 placement, bool isShown, bool isBorrowed)
    {
        RuntimeHelpers.EnsureSufficientExecutionStack();    // Throws when parts refer to each other in a circle.
        if (element.Name is "defs" or "style" or "title" or "desc" or "metadata") return;
        // Ids inside a linked element open no parts, so its shapes belong to the group that holds
        // the link.
        var id = isBorrowed ? null : element.Id;
        // The material takes the place of the first class; the others stay.
        var classes = element == _dyed ? [_material!, .. element.Classes[1..]] : element.Classes;
        var isWanted = id != null && id == _part;
        // When one part is wanted, everything below it is shown, except nested groups with the
        // class "part".
        if (_part != null) isShown = isWanted || isShown && Array.IndexOf(classes, "part") < 0;

        var (scope, opacity, isHidden, outline) = Style(element, classes, above, ref look);
        // While a part is being sought, hidden groups are still entered, as it may lie inside
        // them, and it is shown even if it is hidden itself. Hidden elements within it are
        // skipped, unless they are named and the subclass sees hidden groups.
        if (isHidden && !(SeesHidden && id != null) && (_part == null || isShown && !isWanted)) return;

        placement = element.Placement * placement;
        var outer = _owner;
        var isPart = id != null || outer.Name == "" && Array.IndexOf(classes, "shadow") >= 0;
        if (isPart)
        {
            // If body draws a shape, then holds arm, then draws again, the pieces are body 0, arm
            // 0 and body 1. Clearing the flag keeps a second nested group from advancing the run
            // without new shapes.
            if (outer.HasShapes) (outer.Run, outer.HasShapes) = (outer.Run + 1, false);
            _owner = new(id ?? "shadow");
            BeginPart(_owner.Name, placement, isHidden, Array.IndexOf(classes, "part") >= 0);
        }
        // Children that faded one by one would show through each other where they overlap, so a
        // group fades as a layer.
        var isLayer = outline != null || opacity < 1 && element.Shape == null;
        if (isLayer) BeginLayer(outline, placement, opacity);

        EnterInside(element, scope, look, placement, opacity, isShown, isBorrowed);

        if (isLayer) EndLayer();
        if (!isPart) return;
        EndPart();
        _owner = outer;
    }

    void EnterInside(SvgElement element, SvgScope scope, in SvgLook look, in Matrix3x2 placement, float opacity, bool isShown, bool isBorrowed)
    {
        switch (element.Name)
        {
            case "g" or "svg":
                foreach (var child in element.Children) Enter(child, scope, look, placement, isShown, isBorrowed);
                break;
            case "use":
                // The link's x and y move the target within the link's own transformation. The
                // target inherits the look and scope of the link.
                Enter(SvgFile.Follow(element), scope, look, Matrix3x2.CreateTranslation(element.Number("x"), element.Number("y")) * placement, isShown, true);
                break;
            case "image":
                LayPicture(element, placement);
                break;
            case not null when element.Shape == null:
                throw new FormatException($"<{element.Name}> is nothing that pictures know.");
            // A shape that is not shown matches no case and is passed over, while an unknown
            // element throws even there.
            case not null when isShown:
                // Set even if the subclass finds nothing to draw, so that run numbers agree
                // between measuring and drawing.
                _owner.HasShapes = true;
                Paint(element, look, placement, opacity, new(_owner.Name, _owner.Run));
                break;
        }
    }

    (SvgScope, float Opacity, bool IsHidden, SvgElement? Outline) Style(SvgElement element, string[] classes, SvgScope above, ref SvgLook look)
    {
        _rules.Clear();
        foreach (var sheet in _sheets) sheet.Find(element, classes, above, _rules);
        var own = Array.FindAll(element.Style, v => v.IsVariable);
        // An element that adds nothing shares its parent's scope. Its own variables come last,
        // because the scope searches backwards.
        var scope = classes.Length == 0 && own.Length == 0 && _rules.Count == 0 ? above
            : new(above, classes, [.. _rules.Where(r => r.Variables.Length > 0).Select(r => r.Variables), own]);

        // These apply to the element alone and are not inherited, so they start afresh.
        var (opacity, isHidden, outline) = (1f, false, default(SvgElement));
        // Later values win: attributes first, then rules, then the style attribute.
        foreach (var value in element.Attributes) Set(value, ref look);
        foreach (var rule in _rules) foreach (var value in rule.Values) Set(value, ref look);
        foreach (var value in element.Style) Set(value, ref look);
        return (scope, opacity, isHidden, outline);

        void Set(SvgValue given, ref SvgLook look)
        {
            var value = scope.Resolve(given.Value);
            switch (given.Name)
            {
                case "opacity": opacity = SvgValue.Number(value); break;
                case "display": isHidden = value == "none"; break;
                // Only the first child of the clip path is used. An unknown id means no outline.
                case "clip-path": outline = element.File.Ids.GetValueOrDefault(value[5..^1])?.Children[0]; break;
                default: look.Set(given.Name, value, element); break;
            }
        }
    }

    void LayPicture(SvgElement element, in Matrix3x2 placement)
    {
        var sprite = new Sprite(Path.ChangeExtension(element["href"]!, null));
        var (canvas, at) = (sprite.Canvas, new Vector2(element.Number("x"), element.Number("y")));
        // The smaller ratio fits the picture into the box undistorted: a canvas of 100 by 50 in a
        // box of 50 by 50 is scaled by .5.
        var scale = MathF.Min(element.Number("width", canvas.Size.X) / canvas.Size.X, element.Number("height", canvas.Size.Y) / canvas.Size.Y);
        // Moves the top left corner to the origin before scaling, so that it ends up at x,y. The
        // canvas has y up, so its top is at -Max.Y in picture units: from -20,-40 the shift is
        // 20,40.
        Lay(sprite, Matrix3x2.CreateTranslation(-canvas.Min.X, canvas.Max.Y) * Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(at) * placement);
    }
}
