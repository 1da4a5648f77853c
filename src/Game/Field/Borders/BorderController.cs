/*
 * Picks one border generator on first use and passes the drawing calls on to it. GenerateBorder
 * and CreateBorder go through InitializeGeneratorSafe, which spawns the generator and then starts
 * listening for healed tiles. UpdateBorders does not spawn one, so before that moment it completes
 * at once.
 */
namespace Qel.Vo;

/// <summary>Chooses the generator that draws the edges of the land, and updates the edges when land heals.</summary>
public sealed partial class BorderController : Component
{
    internal Func<BorderFlatGenerator> _flatGenerator;
    internal List<ActivityGenerator> _activityGenerators;
    IBorderGenerator? _generator;

    [Inject] internal IPlaygroundLayersContainer _layersContainer = null!;
    [Inject] internal ICellConverter _cellConverter = null!;
    [Inject] internal LevelController _levelController = null!;

    public sealed record ActivityGenerator(IngameActivityType IngameActivityType, Func<BorderIsometricGenerator> Template);

    public IPlaygroundLayersContainer LayersContainer => _layersContainer;
    public ICellConverter CellConverter => _cellConverter;
    public LevelController LevelController => _levelController;

    public Task GenerateBorder<T>(IEnumerable<T> tiles) where T : TileDataBase => InitializeGeneratorSafe().GenerateBorder(tiles);

    public void CreateBorder(TileDataBase tile, SceneObject? root, int order, Vector3 offset) => InitializeGeneratorSafe().CreateBorder(tile, root, order, offset);

    public Task UpdateBorders() => _generator?.UpdateBorders() ?? Task.CompletedTask;

    public IBorderGenerator InitializeGeneratorSafe()
    {
        if (_generator != null) return _generator;
        // The camp looks up None and so gets the Camp biome, an activity looks up its own entry,
        // and other levels get the flat generator. An activity without an entry throws here,
        // before the field is set or the event is subscribed.
        SpawnGenerator(GameLevelManager.IsCampOrInGameActivity() ? TemplateOf(GameLevelManager.IsCamp() ? IngameActivityType.None : GameLevelManager.GetInGameActivity()) : _flatGenerator);
        this.On<OnHealEvent>(TileHealBorderUpdate);
        return _generator!;
    }

    public void SpawnGenerator(Func<Component> template)
    {
        var made = template();
        Object.Add(made);
        _generator = (IBorderGenerator)made;
        // Hands over the controller, through which the generator reaches the layers and the cell
        // converter, so it must precede drawing.
        _generator.Init(this);
    }

    public void TileHealBorderUpdate(OnHealEvent healEvent)
    {
        if (healEvent.TileData.IsHealed) GenerateBorder([healEvent.TileData]).Forget();
    }

    Func<BorderIsometricGenerator> TemplateOf(IngameActivityType activity) =>
        _activityGenerators.Find(generator => generator.IngameActivityType == activity)?.Template
        ?? throw new ArgumentOutOfRangeException(nameof(activity), $"Nothing draws the coast of {activity}.");
}
