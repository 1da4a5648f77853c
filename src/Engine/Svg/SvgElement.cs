/*
 * Turns the XML of a picture into a tree of elements, each built recursively by its constructor
 * while the reader moves forward. Attributes are read first, then parsed into styles, placement
 * and shape, and only then come the children, since reading them leaves the attributes behind.
 * Parsing happens once here, so that walks only need to read the result.
 */
using System.Xml;
using SkiaSharp;

namespace Engine;

/// <summary>An element of a picture file. It is shared by all pictures that refer to it.</summary>
sealed class SvgElement
{
    static readonly string[] _shapes = ["path", "circle", "ellipse", "rect"];

    /// <summary>
    /// Keys lack the namespace prefix, so xlink:href and href share one entry and the later one
    /// wins.
    /// </summary>
    readonly Dictionary<string, string> _attributes = [];

    internal SvgElement(XmlReader xml, SvgFile file)
    {
        (File, Name) = (file, string.Intern(xml.LocalName));
        // Asked before moving to the attributes, where the reader no longer answers for the
        // element. An empty element has no end tag, so reading inside it would swallow its
        // siblings.
        var isEmpty = xml.IsEmptyElement;
        while (xml.MoveToNextAttribute()) _attributes[string.Intern(xml.LocalName)] = xml.Value;
        Id = this["id"];
        Classes = this["class"]?.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(string.Intern).ToArray() ?? [];
        // Keeps only what can affect the look, such as stroke-width; geometry such as cx is read
        // by Draw.
        Attributes = [.. _attributes.Where(a => a.Key is "fill" or "stroke" or "opacity" or "clip-path" || a.Key.Contains('-')).Select(a => new SvgValue(a.Key, a.Value))];
        Style = this["style"] is { } style ? SvgValue.List(style) : [];
        Placement = this["transform"] is { } transform ? SvgValue.Transform(transform) : Matrix3x2.Identity;
        if (_shapes.Contains(Name)) Shape = Draw();
        // With duplicate ids the first in the file wins, a parent before its children.
        if (Id != null) file.Ids.TryAdd(Id, this);
        if (!isEmpty) ReadInside(xml);
    }

    internal SvgFile File { get; }
    internal string Name { get; }
    internal string? Id { get; }
    internal string[] Classes { get; }

    /// <summary>Values that any style sheet overrides.</summary>
    internal SvgValue[] Attributes { get; }

    /// <summary>Values that override all style sheets.</summary>
    internal SvgValue[] Style { get; }

    internal Matrix3x2 Placement { get; }
    /// <summary>
    /// Null unless the element is one of the four shapes. It is shared, so copy it before
    /// transforming it.
    /// </summary>
    internal SKPath? Shape { get; }
    internal List<SvgElement> Children { get; } = [];
    internal string Text { get; private set; } = "";
    internal string? this[string attribute] => _attributes.GetValueOrDefault(attribute);

    internal float Number(string attribute, float other = 0) => this[attribute] is { } text ? SvgValue.Number(text) : other;

    void ReadInside(XmlReader xml)
    {
        // A child consumes its own end tag, so the first one seen here closes this element.
        while (xml.Read() && xml.NodeType != XmlNodeType.EndElement)
        {
            if (xml.NodeType == XmlNodeType.Element) Children.Add(new(xml, File));
            else if (xml.NodeType is XmlNodeType.Text or XmlNodeType.CDATA) Text += xml.Value;
        }
    }

    SKPath Draw()
    {
        if (Name == "path")
        {
            var path = SKPath.ParseSvgPathData(this["d"]) ?? throw new FormatException($"This is no path: {this["d"]}");
            if (this["fill-rule"] == "evenodd") path.FillType = SKPathFillType.EvenOdd;
            _ = path.Bounds;    // Calculated now, because the path is shared between threads.
            return path;
        }
        using var builder = new SKPathBuilder();
        if (Name == "rect")
        {
            var area = SKRect.Create(Number("x"), Number("y"), Number("width"), Number("height"));
            // A single radius serves both directions: rx 4 alone gives 4 and 4. The next step
            // limits them to half the sides, so a width of 6 reduces rx to 3.
            var (rx, ry) = (Number("rx", Number("ry")), Number("ry", Number("rx")));
            builder.AddRoundRect(area, MathF.Min(rx, area.Width / 2), MathF.Min(ry, area.Height / 2));
        }
        else
        {
            var (rx, ry) = Name == "circle" ? (Number("r"), Number("r")) : (Number("rx"), Number("ry"));
            builder.AddOval(SKRect.Create(Number("cx") - rx, Number("cy") - ry, 2 * rx, 2 * ry));
        }
        var shape = builder.Detach();
        _ = shape.Bounds;
        return shape;
    }
}
