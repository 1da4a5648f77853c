using System.Numerics;
using Engine;
using Qel.Vo;
using Qel.Vo.Data;
using static Engine.Words;

namespace Gallery;

/// <summary>An island as full as a late camp, always the same.</summary>
static class Island
{
    static readonly string[] _families =
    [
        "flower-bush-2", "flower-bush-4", "flower-bush-5", "flower-bush-6", "fruit-tree-2", "fruit-tree-3", "fruit-tree-6", "plant-2", "plant-3",
        "rock-1", "rock-3", "rock-5", "coins-2", "coins-3", "crystals-2", "crystals-3", "dry-bush-1", "chest-2", "birdhouse-2", "birdhouse-4",
        "nest-eggs", "mushrooms-3", "glowcap-4", "herb-rock-3", "water-3", "log-2",
    ];

    static readonly string[] _birds = ["duck-1", "duck-2", "duck-3", "chicken-1", "chicken-2", "chicken-3", "toucan-2", "toucan-3", "owl-2", "goose-2", "parrot-3", "flamingo-2"];

    /// <summary>The cells form a square standing on its corner, with the centre of the world in its middle.</summary>
    internal static SceneObject Make(int side, int birds, Material? light = null)
    {
        SortingLayers.Use();
        var luck = new Random(5);
        // Shifts the land. Its cells are counted from the centre, those of this page from the upper corner.
        var field = new SceneObject(null, [new Land(Ground(), Biome.Camp).Put(0, side % 2 == 0 ? -80 : 0)]);
        for (var y = 0; y < side; y++) for (var x = 0; x < side; x++) if (IsLand(x, y)) AddCell(x, y);
        for (var i = 0; i < birds; i++)
        {
            var place = Place(luck.Next(1, side * 3 / 4), luck.Next(1, side - 1)) + new Vector2(luck.Next(-60, 60), 40);
            var bird = new Puppet { Sprite = new(_birds[luck.Next(_birds.Length)]), Clip = ArtClips.Birds["walk"], Material = light ?? Material.Common };
            field.Add(new SceneObject(new SortingGroup(), [bird.Put(0, 0, .8f)]).Put(place.X, place.Y).With(new Stroll(bird, luck.Next(10))));
        }
        return field;

        void AddCell(int x, int y)
        {
            var place = Place(x, y);
            if (x >= side * 7 / 8) AddCloud(place);
            else if (luck.Next(100) < 45) AddThing(_families[(x / 4 * 7 + y / 4 * 5 + luck.Next(3)) % _families.Length], place);
        }

        void AddThing(string sprite, Vector2 place)
        {
            var figure = new Figure { Sprite = new(sprite), Material = light ?? Material.Common };
            field.Add(new SceneObject(new SortingGroup(), [figure]).Put(place.X, place.Y));
        }

        void AddCloud(Vector2 place) => field.Add(new Figure { Sprite = Art.cloud, Layer = SortingLayers.Clouds, Material = light ?? Material.Common }.Put(place.X, place.Y));

        MapData Ground()
        {
            var map = new MapData { StaticObjects = [], DynamicObjects = [] };
            map.SetTiles([.. from y in Enumerable.Range(0, side)
                             from x in Enumerable.Range(0, side)
                             where IsLand(x, y)
                             select new TileData(GlobalEnums.TileType.alive, GlobalEnums.TileSubType.CampGrass, default, new((side - 1) / 2 - y, (side - 1) / 2 - x))]);
            return map;
        }

        Vector2 Place(int x, int y) => new((x - y) * 128, (x + y - side + 1) * 80);

        // Leaves bays at the two lower edges.
        bool IsLand(int x, int y) => x >= 0 && y >= 0 && x < side - (y / 3 % 3 == 1 ? 1 : 0) && y < side - (x / 4 % 2 == 1 ? 1 : 0);
    }

    /// <summary>Walks to and fro, facing its direction.</summary>
    sealed class Stroll(Puppet bird, float start) : Component, IFrame
    {
        float _second = start;

        public void OnFrame()
        {
            _second += Clock.Delta;
            var direction = _second % 10 < 5 ? 1 : -1;
            Object.Position += new Vector3(.5f, -.15f, 0) * (direction * Clock.Delta);
            bird.Object.Angles = new(0, direction > 0 ? 0 : 180, 0);
        }
    }
}
