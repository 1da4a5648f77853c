using System.Buffers;

namespace Engine;

/// <summary>Parses the tags of a text. Tags may overlap. Unknown or broken ones remain visible as text.</summary>
sealed class Tags
{
    const int MostOpen = 32, Longest = 2048;

    // Names of pictures may lead to files, so they must not contain paths.
    static readonly SearchValues<char> _nameLetters = SearchValues.Create("abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789-_");
    static readonly HashSet<string> _missing = [];

    readonly List<(string Name, Style Says)> _open = [];

    /// <summary>The style at the current position.</summary>
    internal Style Style { get; private set; }

    /// <summary>The picture, when the last tag was one.</summary>
    internal Sprite? Sprite { get; private set; }

    internal void Begin()
    {
        _open.Clear();
        Style = default;
    }

    /// <summary>Reads the tag that begins here and returns its length; 0 when there is none.</summary>
    internal int Read(ReadOnlySpan<char> text)
    {
        Sprite = null;
        if (text.Length < 3) return 0;
        var inside = text[1..Math.Min(text.Length, Longest)];
        var end = inside.IndexOfAny('>', '<', '\n');
        if (end < 1 || inside[end] != '>') return 0;
        inside = inside[..end];
        var known = inside[0] == '/' ? Close(inside[1..]) : Open(inside);
        return known ? end + 2 : 0;
    }

    bool Open(ReadOnlySpan<char> tag)
    {
        var equal = tag.IndexOf('=');
        var name = Name(equal < 0 ? tag : tag[..equal]);
        var value = equal < 0 ? "" : Value(tag[(equal + 1)..]);
        if (name == null || name != "u" && value == "") return false;
        if (name == "sprite")
        {
            var listed = Store.Find<Sprite>(value);
            if (listed.Name == null && value.AsSpan().ContainsAnyExcept(_nameLetters)) return false;
            Sprite = listed.Name == null ? new(value) : listed;
            return true;
        }
        if (_open.Count == MostOpen) return false;
        Style says = default;
        switch (name)
        {
            case "color" when Colour.TryParse(value, out var colour): says = new(colour, null, null, false); break;
            case "color": return false;
            case "material": says = new(null, Material(value), null, false); break;
            case "link": says = new(null, null, value, false); break;
            case "u": says = new(null, null, null, true); break;
        }
        _open.Add((name, says));
        Add(says);
        return true;
    }

    bool Close(ReadOnlySpan<char> tag)
    {
        if (Name(tag) is not { } name || name == "sprite") return false;
        var last = _open.FindLastIndex(open => open.Name == name);
        if (last < 0) return true;
        _open.RemoveAt(last);
        Style = default;
        foreach (var (_, says) in _open) Add(says);
        return true;
    }

    void Add(Style says) => Style = new(says.Colour ?? Style.Colour, says.Material ?? Style.Material, says.Link ?? Style.Link, says.Underlined || Style.Underlined);

    static string? Name(ReadOnlySpan<char> text)
    {
        foreach (var name in (ReadOnlySpan<string>)["color", "material", "sprite", "link", "u"])
            if (text.Trim().Equals(name, StringComparison.OrdinalIgnoreCase)) return name;
        return null;
    }

    // Anything after a quoted value is ignored.
    static string Value(ReadOnlySpan<char> text)
    {
        text = text.Trim();
        if (text.IsEmpty || text[0] is not ('"' or '\'')) return text.ToString();
        var end = text[1..].IndexOf(text[0]);
        return end < 0 ? "" : text.Slice(1, end).ToString();
    }

    static Material? Material(string name)
    {
        if (Store.Find<Material>(name) is { } material) return material;
        if (_missing.Add(name)) Log.Error($"A text asks for the material \"{name}\", which does not exist; it keeps its own.");
        return null;
    }
}
