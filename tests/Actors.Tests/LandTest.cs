using Gallery;

namespace Actors.Tests;

/// <summary>A lawn of the camp without the rest of the game, drawn from above; the lower left tile is (0, 0).</summary>
public abstract class LandTest : FieldTest
{
    protected LandTest(params string[] rows) : this(new GameRun(), rows) { }

    LandTest(GameRun run, string[] rows) : base(run)
    {
        Map = Land.Map(0, 0, 0, GlobalEnums.TileSubType.CampGrass, rows);
        run.Start(() => new Land(Map, Biome.Camp));
        Game.WaitFor(() => Ground.IsConfigurated);
    }

    protected MapData Map { get; }
}
