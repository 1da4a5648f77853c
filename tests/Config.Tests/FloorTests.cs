using System.Text.RegularExpressions;

namespace Config.Tests;

/// <summary>Code names types of its own floor and of those below. The references that break this rule are in upward.txt, and should become fewer.</summary>
public sealed partial class FloorTests
{
    static readonly string[][] _floors =
    [
        ["Core", "Config", "Data"],
        ["Field", "Actors", "Interaction", "Presentation"],
        ["Activities", "Analytics", "Collection", "Minigames", "Quests", "Shop", "Tutorials", "Ui"],
        ["App", "DevTools"],
    ];

    static readonly string _game = Path.Combine(Repository.Folder, "src", "Game");

    [Fact]
    public void No_more_code_names_what_lies_above_it()
    {
        var files = (from floor in Enumerable.Range(0, _floors.Length)
                     from room in _floors[floor]
                     from path in Directory.GetFiles(Path.Combine(_game, room), "*.cs", SearchOption.AllDirectories)
                     select (Path: Path.GetRelativePath(_game, path), Floor: floor, Code: NoCode().Replace(File.ReadAllText(path), ""))).ToList();
        var types = typeof(PlayerProfile).Assembly.GetTypes().Where(type => !type.IsNested).Select(type => type.Name.Split('`')[0]).ToHashSet();
        var homes = (from file in files
                     from Match type in Declared().Matches(file.Code)
                     select (Name: type.Groups[1].Value, file.Path, file.Floor)).Where(type => types.Contains(type.Name)).ToLookup(type => type.Name);
        var upward = (from file in files
                      from name in Named().Matches(file.Code).Select(match => match.Value).Distinct()
                      where homes.Contains(name) && homes[name].All(home => home.Floor > file.Floor)
                      select (Row: $"{Path.GetFileNameWithoutExtension(file.Path)} {name}", file.Path, Name: name, Home: homes[name].MinBy(home => home.Path.Length).Path)).ToList();
        var known = File.ReadAllLines(Path.Combine(Repository.Folder, "tests", "Config.Tests", "upward.txt"));

        Assert.Empty(from folder in Directory.GetDirectories(_game).Select(Path.GetFileName)
                     where folder is not ("bin" or "obj") && !_floors.Any(rooms => rooms.Contains(folder))
                     select $"src/Game/{folder} is a new room: give it a floor in FloorTests.cs and a line in src/README.md.");
        Assert.Empty(from reference in upward.ExceptBy(known, reference => reference.Row)
                     select $"{reference.Path} names {reference.Name}, but {reference.Home} lies on a higher floor (see src/README.md). " +
                            "Raise an event here and answer it there, or move down what both need.");
        Assert.Empty(from row in known.Except(upward.Select(reference => reference.Row))
                     select $"\"{row}\" points upwards no more, so delete its line in tests/Config.Tests/upward.txt.");
    }

    /// <summary>Comments, strings and the members of enumerations.</summary>
    [GeneratedRegex("""//.*|"(\\.|[^"\\\n])*"|'(\\.|[^'\\])'|(?<=enum \w+\s*)\{[^}]*\}""")]
    private static partial Regex NoCode();

    [GeneratedRegex(@"\b(?:class|struct|interface|enum|record|delegate [\w<>?]+) (\w+)")]
    private static partial Regex Declared();

    [GeneratedRegex(@"(?<![\w.])[A-Z]\w+")]
    private static partial Regex Named();
}
