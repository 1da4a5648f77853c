using Engine;
using Qel.Vo;
using Qel.Vo.Data;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>Every state of the ground in every season. Dry land turns green in a wave and dries out again.</summary>
sealed class Ground : Page
{
    static readonly Biome[] _biomes = [Biome.Summer, Biome.Autumn, Biome.Winter, Biome.Spring, Biome.Madagascar, Biome.Atlantis, Biome.Camp];

    public override SceneObject Open() => Layers([new Camera { Size = 360 / 51.2f, RestingSizes = [360 / 51.2f] }.Put(0, -160), new Seasons()]);

    sealed class Seasons : Component
    {
        protected override void OnStarted() => Run(Turn());

        IEnumerator<Wait> Turn()
        {
            for (var i = 0; ; i++)
            {
                var map = MapOf(_biomes[i % _biomes.Length]);
                var land = new Land(map, _biomes[i % _biomes.Length]);
                Object.Add(land);
                yield return Wait.Until(() => land.GroundLayer.IsConfigurated);
                // Shows what a tap on these tiles shows.
                TileOf(land, GlobalEnums.TileType.death).DisplayPopup();
                TileOf(land, GlobalEnums.TileType.locked).GroundTileSlider.DisplayProgressBar();
                yield return Wait.Seconds(1.5f);
                for (var distance = 0; distance < 6; distance++)
                {
                    foreach (var tile in map.Tiles.Where(tile => tile.IsCanBeHealed() && Math.Abs(tile.position.X) + Math.Abs(tile.position.Y - 2) == distance).ToList())
                        tile.HealGroundWater(tile.EnergyLock, true, byWater: distance == 0);
                    yield return Wait.Seconds(.1f);
                }
                yield return Wait.Seconds(2);
                land.Object.Destroy();
                yield return Wait.Frame;
            }
        }

        static GroundTileObject TileOf(Land land, GlobalEnums.TileType type) =>
            land.GroundLayer.Object.All<GroundTileObject>().Last(tile => tile.Data.TileType == type);

        static MapData MapOf(Biome biome) => biome switch
        {
            Biome.Camp => Draw(0, GlobalEnums.TileSubType.CampGrass),
            Biome.Madagascar => Draw(10000, GlobalEnums.TileSubType.MadagascarNormal),
            Biome.Atlantis => Draw(20000, GlobalEnums.TileSubType.AtlantisNormal, beach: "~~~~~~~~"),
            _ => Draw(1, GlobalEnums.TileSubType.Default),
        };

        static MapData Draw(int level, GlobalEnums.TileSubType subType, string beach = "........") => Land.Map(level, -4, -2, subType,
        [
            "  ,,,,,,",
            " ,......,",
            " ..ooo.##",
            "..ooooo###",
            "..ooooo.#",
            "..ooooo..",
            "...ooo.O.",
            " " + beach,
            "  .._... ",
        ]);
    }
}
