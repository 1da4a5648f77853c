namespace Qel.Vo;

/// <summary>Reads the pictures of types, resources and quest conditions from the lists of the content.</summary>
static class PictureList
{
    internal const string Static = "S", Dynamic = "D", Resource = "resource", Overflow = "overflow", Condition = "condition";

    internal static Dictionary<(string Kind, int Id), Sprite> Read()
    {
        var pictures = new Dictionary<(string, int), Sprite>();
        foreach (var file in (string[])["objects.tsv", "art/pictures/icons.tsv"])
        {
            var lines = (Store.Find<string>(file) ?? throw new FileNotFoundException($"The list of pictures \"{file}\" is missing.")).ReplaceLineEndings("\n").Split('\n');
            var columns = lines[0].Split('\t');
            var (kind, id, picture) = (columns.IndexOf("kind"), columns.IndexOf("id"), columns.IndexOf("picture"));
            foreach (var cells in lines.Skip(1).Where(line => line != "").Select(line => line.Split('\t')))
                // CSS rules for the colours can follow the name.
                if (cells.ElementAtOrDefault(picture)?.Split(' ', 2) is [{ Length: > 0 } name, .. var rules])
                    pictures[(cells[kind], int.Parse(cells[id], CultureInfo.InvariantCulture))] = new(name, rules is [var palette] ? palette : null);
        }
        return pictures;
    }
}
