using System.Collections.Concurrent;
using System.Xml;

namespace Engine;

/// <summary>A picture file of the content folder, usable from any thread. Files refer to each other, so each is read once and kept.</summary>
sealed class SvgFile
{
    static readonly ConcurrentDictionary<string, Lazy<SvgFile>> _files = [];
    static readonly ConcurrentDictionary<string, SvgSheet?> _sheets = [];

    SvgFile(string name)
    {
        using var xml = XmlReader.Create(Path.Combine(Folder, name), new() { DtdProcessing = DtdProcessing.Ignore, IgnoreComments = true, IgnoreWhitespace = true });
        xml.MoveToContent();
        Root = new(xml, this);
        var box = SvgValue.Numbers(Root["viewBox"] ?? throw new FormatException("It has no viewBox."));
        Canvas = new(new(box[0], -box[1] - box[3]), new(box[0] + box[2], -box[1]));
        Sheet = new(string.Concat(Root.Children.Where(e => e.Name == "style").Select(e => e.Text)));
    }

    /// <summary>Folder of the pictures and their style sheets.</summary>
    internal static string Folder => Path.Combine(Store.Folder, "art");

    internal SvgElement Root { get; }

    /// <summary>The canvas, from the foot, y up.</summary>
    internal Box Canvas { get; }

    /// <summary>The style sheet inside the file.</summary>
    internal SvgSheet Sheet { get; }

    internal Dictionary<string, SvgElement> Ids { get; } = [];

    /// <summary>Throws each time when the file is missing or broken.</summary>
    internal static SvgFile Load(string name) => _files.GetOrAdd(name, static name => new(() => new(name))).Value;

    /// <summary>Finds the element to which another one links: "#cap" or "parts.svg#leaf".</summary>
    internal static SvgElement Follow(SvgElement from)
    {
        var link = from["href"] ?? throw new FormatException("A link leads nowhere.");
        var sharp = link.IndexOf('#');
        var file = sharp == 0 ? from.File : Load(link[..sharp]);
        return file.Ids.GetValueOrDefault(link[(sharp + 1)..]) ?? throw new FormatException($"There is no {link}.");
    }

    /// <summary>A style sheet for several pictures, or null.</summary>
    internal static SvgSheet? Share(string name) => _sheets.GetOrAdd(name, static name =>
        Path.Combine(Folder, name) is var path && File.Exists(path) ? new(File.ReadAllText(path)) : null);

    /// <summary>Forgets all files, since they can change during development.</summary>
    internal static void Forget()
    {
        _files.Clear();
        _sheets.Clear();
    }
}
