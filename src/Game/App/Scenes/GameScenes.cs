using static Engine.Words;

namespace Qel.Vo;

static class GameScenes
{
    internal static void List()
    {
        Store.Add(new Dictionary<string, Func<SceneObject>> { [LoadingLoadSceneBehaviour.LoadScene] = Loading, [LoadingGameSceneBehaviour.GameScene] = Gameplay });
        Store.Add(Enum.GetValues<Biome>().ToDictionary(biome => $"Environment{biome}", biome => (Func<SceneObject>)(() => Layers([Sea.New(), Air.New(biome)]))));
    }

    /// <summary>The first scene of the program, also used when another save is loaded.</summary>
    internal static SceneObject Loading() => Layers([new Camera { Background = 0xA9E4F6 }, new UIManager(hasPriorities: false), new GameInitializationInstaller()]);

    /// <summary>The scene shared by all places. Its installer creates the parts that differ.</summary>
    static SceneObject Gameplay()
    {
        SceneObject level = new() { Name = "Level" }, border = new() { Name = "Border" };
        SceneObject[] decorations = [.. Enum.GetValues<GlobalEnums.TileLevel>().Select(_ => new SceneObject())];
        var camera = new CameraBehaviour(new Camera());
        var field = new PlaygroundParallelogram { _groundLayer = new GroundLayer(), _objectsLayer = new ActorsLayer() };
        var (borders, scenery) = (new BorderController(), new DecorationController());
        field.GroundLayer._borderController = borders;
        var places = new LevelController
        {
            LevelTransform = level, ActorsTransform = field.ActorsLayer, BorderTransform = border, GroundTransform = field.GroundLayer,
            _decorationsTransform = Enum.GetValues<GlobalEnums.TileLevel>().Zip(decorations).ToDictionary(),
        };
        // Culling comes first, because later objects register with it when they wake.
        return Layers(
        [
            new CullingManager(), new GameplayInstaller(camera, field, places, borders, scenery), Biomes(), new UIManager().With(new UIEventsHandler(), new DeedWatch()), Daylight.New(),
            new SceneObject(camera, [camera.Camera, new CameraAnimationBehaviour(camera)]),
            new SceneObject(places, [level.Holding([new SceneObject(field, [field.GroundLayer, border, .. decorations, field.ActorsLayer])])]),
            borders, scenery,
        ]);
    }

    static BiomeManager Biomes()
    {
        var guests = Array.ConvertAll(Enum.GetValues<Biome>(), biome => new BiomeRandomObjects { Biome = biome, _randomObjects = Air.Guests(biome) });
        return new BiomeManager().With(guests).Holding([.. guests.SelectMany(guest => guest._randomObjects)]);
    }
}
