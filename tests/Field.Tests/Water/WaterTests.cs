using Gallery;
using Gaming.ClientUtilities;
using Gaming.Facade;
using LocalServices.Cloud;

namespace Field.Tests.Water;

/// <summary>Water is poured on a real field, which is saved while it flies.</summary>
public sealed class WaterTests : IDisposable
{
    readonly string _before = App.Folder;
    HeadlessHost _game = null!;

    public WaterTests() => App.Folder = Directory.CreateTempSubdirectory().FullName;

    static MapData Map => GameLevelManager.CurrentMapData!;
    static WaterHealController Water => Scene.First<WaterHealController>()!;
    static int Energy => Map.Tiles.Sum(tile => tile.CurEnergy);

    public void Dispose()
    {
        _game.Dispose();
        PlayerProfile.Instance.ReleaseInstance();
        GameLevelManager.Reset();
        HttpTransport.Answers = null;
        Directory.Delete(App.Folder, recursive: true);
        App.Folder = _before;
    }

    void Start(int energyLock, params string[] rows)
    {
        HttpTransport.Answers = new CloudAnswers(Path.Combine(App.Folder, "cloud"));
        RemoteSaveManager.Services = new GamingServicesV1();
        PlayerProfile.Instance = null!;
        var drawn = Land.Map(1, 0, 0, GlobalEnums.TileSubType.Default, rows);
        foreach (var tile in drawn.Tiles.Where(tile => tile.IsCanBeHealed())) tile.EnergyLock = energyLock;
        _game = new(() => new FieldHost(1, drawn));
        Assert.True(_game.RunUntil(() => FieldHost.IsPlayable, 60));
    }

    [Fact]
    public void NoWaterIsLostWhereverTheGameIsEnded()
    {
        var (luck, poured) = (new Random(7), 0);
        string[] rows = [.. Enumerable.Repeat("oooooooooo", 10)];
        Start(400, rows);
        while (poured < 30_000)
        {
            for (var i = luck.Next(4); i >= 0; i--)
            {
                var amount = luck.Next(1, 1500);
                Water.Heal(amount, new(luck.Next(10), luck.Next(10)));
                poured += amount;
                _game.Run(luck.NextSingle() * 4);
            }
            _game.Dispose();
            Start(400, rows);
            Assert.Equal(poured, Energy);
        }
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void WaterFliesFromTileToTileAndLeavesOutWhatIsClosed()
    {
        Start(2, ".oooooo#");
        var tiles = Map.Tiles.OrderBy(tile => tile.position.X).ToArray();
        tiles[1].SetClouded(true);
        tiles[2].Locker.AddLock(new TileGameplayLock());
        Water.Heal(5, new(0, 0));
        Assert.True(_game.RunUntil(() => Energy == 5, 8));
        Assert.Equal([0, 0, 0, 2, 2, 1, 0, 0], tiles.Select(tile => tile.CurEnergy));
        Water.Heal(9, new(7, 0));
        _game.Run(8);
        Assert.Equal([0, 0, 0, 2, 2, 2, 2, 0], tiles.Select(tile => tile.CurEnergy));
        Assert.All(tiles, tile => Assert.False(tile.Locker.HaveLock<WaterHealLocker>()));
    }
}
