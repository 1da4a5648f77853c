using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Gallery;

/// <summary>Prints the help, which consists of the summaries of the pages, and finds their options in it.</summary>
static partial class Manual
{
    const string Usage = """
        dotnet run --project gallery -- [PAGE] [--OPTION VALUE]...
          --shot FILE.png   takes a picture as soon as the level can be played, and ends
          --after SECONDS   waits before that; 1 if not said
          --film PICTURES   so many pictures in one file
          --every SECONDS   from one to the next; 0.1 if not said
          --hour HOUR       the day stops at this hour
        dotnet run --project gallery -- --sounds FOLDER     writes every sound as a .wav file
        dotnet run --project gallery -- --read [WINDOWS]    opens windows in every language and tells what has too little room

        """;

    static readonly Dictionary<string, string> _summaries = XDocument.Load(Path.Combine(AppContext.BaseDirectory, "Gallery.xml")).Descendants("member")
        .ToDictionary(member => member.Attribute("name")!.Value, member => member.Element("summary")?.Value.Trim() ?? "");

    [GeneratedRegex(@"--(\w+)")]
    private static partial Regex Wish { get; }

    /// <summary>Passes an option on to the pages; returns false when no summary names it.</summary>
    internal static bool Take(string wish, string value)
    {
        if (!_summaries.Values.Append(Usage).SelectMany(text => Wish.Matches(text)).Any(known => known.Value == wish)) return false;
        Environment.SetEnvironmentVariable($"WRENFIELD_{wish[2..].ToUpperInvariant()}", value);
        return true;
    }

    internal static void Print()
    {
        Console.WriteLine(Usage);
        Type[] kinds = [typeof(PlacePage), typeof(WindowPage)];
        foreach (var kind in kinds) Console.WriteLine($"{string.Join(" ", Page.All.Where(page => page.GetType().BaseType == kind).Select(page => page.Name))}:\n  {SummaryOf(kind)}\n");
        foreach (var page in Page.All) Console.WriteLine($"{page.Name,-16}{SummaryOf(page.GetType())}");
    }

    static string SummaryOf(Type type) => _summaries.GetValueOrDefault($"T:{type.FullName}", "");
}
