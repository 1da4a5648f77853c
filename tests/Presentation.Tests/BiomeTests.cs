namespace Presentation.Tests;

public sealed class BiomeTests : IDisposable
{
    readonly BiomeManager _manager = new();
    readonly HeadlessHost _game;

    public BiomeTests() => _game = new(() => _manager.Object);

    public void Dispose() => _game.Dispose();

    T Add<T>(T thing) where T : IPart
    {
        _manager.Object.Add(thing.Object);
        _game.Run(.1f);
        return thing;
    }

    void Dress(Biome biome)
    {
        var dressing = _manager.SetBiome(biome);
        _game.WaitFor(() => dressing.IsCompleted);
    }

    [Fact]
    public void Each_biome_has_its_own_scenery_and_what_is_for_all_comes_first()
    {
        var (own, all, summer, puppet) = (new Figure(), new Figure(), new SceneObject(), new Puppet());
        Add(own.With(new BiomeObjectSprite(own, new Dictionary<Biome, Sprite> { [Biome.Winter] = Art.islet })));
        Add(all.With(new BiomeObjectSprite(all, new Dictionary<Biome, Sprite> { [Biome.Winter] = Art.islet, [Biome.All] = Art.spark })));
        Add(summer.With(new BiomeObjectDisable { _objectBiome = Biome.Summer }));
        Add(puppet.With(new BiomeObjectSkeleton(puppet, new Dictionary<Biome, Sprite> { [Biome.Summer] = Art.mossy })));
        var spawn = Add(new BiomeObjectSpawn(new Dictionary<Biome, Func<SceneObject>> { [Biome.Winter] = () => new() { Name = "sledge" } }));

        Dress(Biome.Winter);
        Assert.Equal((Art.islet, Art.spark, false, false), (own.Sprite, all.Sprite, summer.Active, puppet.Enabled));
        Assert.Equal("sledge", spawn.Object.Children[0].Name);
        Dress(Biome.Summer);
        _game.Run();
        Assert.Equal((default, false, Art.spark, true, true), (own.Sprite, own.Enabled, all.Sprite, summer.Active, puppet.Enabled));
        Assert.Equal(0, spawn.Object.Children.Length);
        Assert.Empty(_game.Errors);
    }

    [Theory]
    [InlineData(2, 2)]
    [InlineData(9, 3)]
    public void Some_of_the_extra_decoration_wakes(int wanted, int awake)
    {
        SceneObject[] parts = [new() { Active = false }, new() { Active = false }, new() { Active = false }];
        using var game = new HeadlessHost(() => new SceneObject(null, parts).With(new BiomeManager(), new BiomeRandomObjects { Biome = Biome.Spring, _randomObjects = parts, _activeCount = wanted }));
        game.Run();
        Scene.First<BiomeManager>()!.SetBiome(Biome.Autumn).Forget();
        Assert.Equal(0, parts.Count(part => part.Active));
        Scene.First<BiomeManager>()!.SetBiome(Biome.Spring).Forget();
        Assert.Equal(awake, parts.Count(part => part.Active));
    }

    [Fact]
    public void Decoration_snaps_to_the_cells()
    {
        SceneObject near = new() { Position = new(1.3f, .7f, 0) }, far = new() { Position = new(-5.2f, 0, 2) };
        using var game = new HeadlessHost(() => new SceneObject(null, [near, far]).With(new BiomeGridAligner()));
        game.Run();
        var grid = Scene.First<BiomeGridAligner>()!;
        grid.AlignWithGreed();
        Assert.Equal([new(1.25f, .78125f, 0), new(-5, 0, 2)], [near.Position, far.Position]);
    }

    [Fact]
    public void A_picture_out_of_sight_sleeps()
    {
        Figure near = new() { Sprite = Art.islet }, far = new() { Sprite = Art.islet };
        using var game = new HeadlessHost(() => Layers([new Camera(), new CullingManager(), Asleep(near, 0), Asleep(far, 40)]));
        game.Run();
        Assert.True(near.Enabled && far.Enabled);
        CullingManager.Instance!.ForceUpdate();
        Assert.Equal((true, false), (near.Enabled, far.Enabled));
        far.Object.Destroy();
        CullingManager.Instance.ForceUpdate();
    }

    static SceneObject Asleep(Figure picture, float x)
    {
        picture.Object.Position = new(x, 0, 0);
        return picture.With(new CullableMeshRenderer { _meshRenderer = picture, _rectangle = new(new(-1), new(1)) }).Object;
    }
}
