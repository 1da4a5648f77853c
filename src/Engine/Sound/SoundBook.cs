namespace Engine;

/// <summary>All sound descriptions. A line with a mistake is logged and left out; the rest still plays.</summary>
sealed class SoundBook
{
    readonly Dictionary<string, Instrument> _instruments = [];
    readonly Dictionary<string, Piece> _pieces = [];

    /// <summary>Reads the files in their order, so that later ones can use the instruments of earlier ones. Sounds in music.txt are music.</summary>
    internal SoundBook(params ReadOnlySpan<string> paths)
    {
        foreach (var path in paths)
        {
            Piece? piece = null;
            var isMusic = Path.GetFileName(path) == "music.txt";
            foreach (var (index, line) in Lines(path).Index())
            {
                string[] words = [.. line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).TakeWhile(word => word[0] != '#')];
                if (words.Length == 0) continue;
                try { piece = Read(words, piece, isMusic); }
                catch (FormatException e) { Log.Error($"{path}, line {index + 1}: {e.Message}"); }
            }
        }
    }

    internal IReadOnlyCollection<string> Names => _pieces.Keys;

    internal Piece? Find(string name) => _pieces.GetValueOrDefault(name);

    static IEnumerable<string> Lines(string path)
    {
        try { return File.ReadAllLines(path); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The sounds of {path} are missing: {e.Message}");
            return [];
        }
    }

    Piece? Read(string[] words, Piece? piece, bool isMusic)
    {
        switch (words)
        {
            case ["instrument", var name, "like", var other, ..]:
                var known = _instruments.GetValueOrDefault(other) ?? throw new FormatException($"'{other}' is no instrument");
                _instruments[name] = new(new Settings(words.AsSpan(4), known.Settings));
                return null;
            case ["instrument", var name, ..]:
                _instruments[name] = new(new Settings(words.AsSpan(2)));
                return null;
            case ["sound", var name, "like", var other]:
                return _pieces[name] = _pieces.GetValueOrDefault(other) ?? throw new FormatException($"'{other}' is no sound");
            case ["sound", var name, ..]:
                return _pieces[name] = new(name, new Settings(words.AsSpan(2)), isMusic);
            default:
                (piece ?? throw new FormatException("no sound begins above this line")).Add(words, _instruments);
                return piece;
        }
    }
}
