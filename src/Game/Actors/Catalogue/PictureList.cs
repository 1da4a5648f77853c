namespace Qel.Vo;

/// <summary>Reads the pictures for types, resources and quest conditions from the lists that artists keep beside the pictures.</summary>
static class PictureList
{
    internal const string Static = "S", Dynamic = "D", Resource = "resource", Overflow = "overflow", Condition = "condition";

    static readonly string[] _files = ["birds", "gifts", "goods", "goods-icons", "houses", "meadow", "trips", "woods"];

    internal static Dictionary<(string Kind, int Id), Sprite> Read()
    {
        var pictures = new Dictionary<(string, int), Sprite>();
        foreach (var file in _files)
        {
            var list = Store.Find<string>($"art/pictures/{file}.tsv") ?? throw new FileNotFoundException($"The list of pictures \"{file}\" is missing.");
            foreach (var line in list.Split('\n', StringSplitOptions.RemoveEmptyEntries).Skip(1))
            {
                var cells = line.TrimEnd('\r').Split('\t');
                var sprite = new Sprite(Path.GetFileNameWithoutExtension(cells[2]));
                pictures[(cells[1], int.Parse(cells[0], CultureInfo.InvariantCulture))] = cells is [_, _, _, { Length: > 0 } palette, ..] ? sprite.In(palette) : sprite;
            }
        }
        return pictures;
    }
}
