using System.Text.RegularExpressions;

namespace Config.Tests.Assets;

/// <summary>All texts, pictures and data exist that code and tables name.</summary>
public sealed partial class NamesTests
{
    static readonly Dictionary<Language, Dictionary<string, string>> _texts = LocalizationManager.IngameLanguages.ToDictionary(info => info.Language, info => TextFiles.Texts(info.Language));

    public NamesTests()
    {
        GameContent.List();
        // Maps are made from the tables.
        Tables.FillAll(Path.Combine(AppContext.BaseDirectory, "content", "Configs"));
        // Some windows are built from the player's profile.
        PlayerProfile.Initialize(null);
    }

    [GeneratedRegex(@"""\[([a-z][a-zA-Z0-9_-]*)\]""")]
    private static partial Regex Key { get; }

    [GeneratedRegex(@"\bSprite(?:\s*=\s*new)?\(""([^""]+)""")]
    private static partial Regex PictureName { get; }

    [GeneratedRegex(@"\{\w*\}")]
    private static partial Regex Argument { get; }

    static IEnumerable<(string File, string Name)> Named(Regex pattern, params string[] folders) =>
        from folder in folders.Select(folder => Path.Combine(Repository.Folder, folder)).Where(Directory.Exists)
        from file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
        where Path.GetExtension(file) is ".cs" or ".json" && !Path.GetRelativePath(folder, file).Split('/', '\\').Any(part => part is "bin" or "obj")
        from Match match in pattern.Matches(File.ReadAllText(file))
        select (Path.GetFileName(file), match.Groups[1].Value);

    [Fact]
    public void Every_text_that_is_named_exists()
    {
        var named = Named(Key, "src/Game", "src/LocalServices", "content/tables").ToList();
        Assert.NotEmpty(named);
        None(named.Where(key => !_texts[Language.EN].ContainsKey(key.Name)));
    }

    [Fact]
    public void Every_thing_with_a_picture_has_a_name()
    {
        None(PictureList.Read().Keys.Where(thing => thing.Kind != PictureList.Condition && !Names(thing.Kind, thing.Id).Any(_texts[Language.EN].ContainsKey)));

        static string[] Names(string kind, int id) => kind switch
        {
            PictureList.Static => [$"object_name_id_{id}"],
            PictureList.Dynamic => [$"animal_name_id_{id}", $"dynamic_object_id_{id}"],
            _ => [$"resources_name_id_{id}"],
        };
    }

    [Fact]
    public void Every_language_says_all_that_English_says()
    {
        var faults = from read in new[] { TextFiles.Texts, TextFiles.Minigames }
                     from info in LocalizationManager.IngameLanguages
                     let texts = read(info.Language)
                     from english in read(Language.EN)
                     let own = texts.GetValueOrDefault(english.Key)
                     where own == null || !Arguments(own).SequenceEqual(Arguments(english.Value))
                     select $"{info.Language} {english.Key}: {own ?? "not translated"};";
        None(faults);

        static IEnumerable<string> Arguments(string text) => Argument.Matches(text).Select(match => match.Value).Order();
    }

    [Fact]
    public void Every_picture_that_is_named_exists()
    {
        None(PictureList.Read().Where(picture => !picture.Value.Exists));
        None(Named(PictureName, "src/Game").Where(picture => !new Sprite(picture.Name).Exists));
        var icons = Qel.Vo.Storage.UIStorage.Instance;
        Assert.All(Enum.GetValues<ResourceType>().Where(type => type != ResourceType.None), type => Assert.True(icons.GetStorageData(type)?.Exists, $"{type}"));
        Assert.All(Enum.GetValues<GlobalEnums.Conditions>(), condition => Assert.True(icons.GetStorageData(condition)?.Exists, $"{condition}"));
    }

    [Fact]
    public void Every_path_that_is_listed_gives_something()
    {
        Assert.All(Store.Paths, path => Assert.NotNull(Store.Find<object>(path)));
        var assets = ApplicationWrapper.GetGameAssemblyTypes().Where(type => type.BaseType is { IsGenericType: true } parent && parent.GetGenericTypeDefinition() == typeof(DataAssetSingleton<>));
        Assert.All(assets, type => Assert.NotNull(PathAttributeHelper.LoadFromResources(type)));
    }

    [Fact]
    public void Every_window_is_listed()
    {
        var listed = Store.Paths.ToHashSet();
        None(from type in ApplicationWrapper.GetGameAssemblyTypes()
             where type.IsSubclassOf(typeof(Nuvi.Sketch.Window)) && !type.IsAbstract && !listed.Contains(UIExtension.GetWindowAttribute(type)?.TemplatePath ?? "")
             select type.Name);
    }

    static void None<T>(IEnumerable<T> faults) => Assert.Equal("", string.Join(' ', faults));
}
