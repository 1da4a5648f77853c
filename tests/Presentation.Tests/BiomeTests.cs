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
        Assert.True(_game.RunUntil(() => dressing.IsCompleted));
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
}
