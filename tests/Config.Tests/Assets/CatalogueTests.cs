using System.Text;

namespace Config.Tests.Assets;

public sealed class CatalogueTests
{
    [Fact]
    public async Task All_places_stand_in_their_order()
    {
        AssetCatalogue.List();
        var levels = Store.Find<LevelsCatalog>("Levels/LevelsCatalog")!;
        Assert.Equal([0, .. Enumerable.Range(1, DrawnPlaces.Levels().Count), 10000, 20000], levels._levels.Select(level => level.LevelId));
        Assert.Equal((Biome.Summer, Biome.Autumn, Biome.Spring), (levels.GetLevel(10)!.Biome, levels.GetLevel(11)!.Biome, levels.GetLevel(30)!.Biome));
        Assert.Null(levels.GetLevel(DrawnPlaces.Levels().Count + 1));

        var own = new LevelsCatalog { _levels = [new() { _levelId = 3, _levelPresetResource = " " }] };
        await own.Init();
        Assert.Null(own.CampPreset);
        Assert.Equal("Level ID: 3 has invalid preset resource path.", Assert.Throws<InvalidOperationException>(() => own.GetLevel(3)!.LoadLevelPreset()).Message);

        Store.Add(new Dictionary<string, Func<LevelPreset>> { ["Levels/Test"] = () => new() });
        own._levels.Add(new() { _levelPresetResource = "Levels/Test" });
        await own.Init();
        Assert.NotSame(own.CampPreset, own.GetLevel(0)!.LoadLevelPreset());
    }

    [Theory]
    [InlineData(ApplicationWrapper.Environmennt.Development, 7, "(7)")]
    [InlineData(ApplicationWrapper.Environmennt.Development, 0, "")]
    [InlineData(ApplicationWrapper.Environmennt.Production, 7, "")]
    public void Only_makers_see_the_number_of_a_build(ApplicationWrapper.Environmennt environment, int number, string seen)
    {
        var before = ApplicationWrapper.CurEnvironment;
        ApplicationWrapper.CurEnvironment = environment;
        var text = new StringBuilder();
        new BuildSettingsStorage { _buildVersion = number }.TryAppendBuildVersion(text);
        ApplicationWrapper.CurEnvironment = before;
        Assert.Equal(seen, text.ToString());
    }

    [Fact]
    public void A_dialog_shows_its_own_picture_or_that_of_a_thing()
    {
        ActorCatalogue.List();
        var dialogs = new TutorialStorage
        {
            _dialogIcons = new()
            {
                ["own"] = new() { Sprite = new("wren"), ActorStaticType = ActorStaticType.Plant_1 },
                ["thing"] = new() { ActorStaticType = ActorStaticType.Plant_1, MadActorStaticType = ActorStaticType.Totem, ActorDynamicType = ActorDynamicType.duck1 },
                ["bird"] = new() { ActorDynamicType = ActorDynamicType.duck1 },
            },
        };
        GameLevelManager.CurLevelInstance = null;
        Assert.Equal("wren", Seen("own"));
        Assert.Equal(PictureOf(ActorStaticType.Plant_1), Seen("thing"));
        Assert.Equal(PictureOf(ActorDynamicType.duck1), Seen("bird"));
        Assert.Null(dialogs.GetDialogSprite(""));

        GameLevelManager.CurLevelInstance = new() { _data = new() { ID = 10000 } };
        Assert.Equal(("wren", PictureOf(ActorStaticType.Totem)), (Seen("own"), Seen("thing")));
        GameLevelManager.CurLevelInstance = null;

        string? Seen(string tag) => dialogs.GetDialogSprite(tag)!.GetSprite()?.Name;
        static string? PictureOf(Enum type) => ActorsStorage.Instance.GetStorageData(type)!.GetIcon()?.Name;
    }

    [Fact]
    public void A_lazy_piece_hides_while_the_field_is_moving()
    {
        var made = 0;
        var lazy = new ResourceLazyContainer<Picture>(() =>
        {
            made++;
            return new Picture();
        });
        using var game = new HeadlessHost(() => lazy);
        game.Run();
        Picture? piece = null;
        Lock(GameLock.AnimationOnField, true);
        Assert.Equal(0, made);
        piece = lazy.GetResource();
        Assert.Same(piece, lazy.GetResource());
        Assert.Equal([false, false, true, true], new[] { (GameLock.AnimationOnField, true), (GameLock.Gameplay, false), (GameLock.AnimationOnField, false), (GameLock.Gameplay, true) }
            .Select(change => Lock(change.Item1, change.Item2)));
        piece.Object.Active = false;
        Assert.Equal([false, false], new[] { true, false }.Select(isLocked => Lock(GameLock.AnimationOnField, isLocked)));
        piece.Object.Destroy();
        game.Run();
        Lock(GameLock.AnimationOnField, true);
        Assert.NotSame(piece, lazy.GetResource());
        Assert.Empty(game.Errors);

        bool Lock(GameLock which, bool isLocked)
        {
            new GameLockUpdateEvent().Invoke(which, isLocked);
            return piece?.Object.IsAwake == true;
        }
    }
}
