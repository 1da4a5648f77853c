using Engine;
using Qel.Vo;
using Qel.Vo.Data;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>Everything that can stand on the field, on its tiles, one lawn after the other.</summary>
sealed class Things : Page
{
    const int Side = 8;

    public override SceneObject Open() => Layers([new Camera { Size = 360 / 51.2f, RestingSizes = [360 / 51.2f] }.Put(0, -610), new Lawns()]);

    sealed class Lawns : Component
    {
        protected override void OnStarted() => Run(Turn());

        IEnumerator<Wait> Turn()
        {
            while (true)
                foreach (var map in Maps())
                {
                    var land = new Land(map, Biome.Camp);
                    Object.Add(land);
                    yield return Wait.Seconds(4);
                    land.Object.Destroy();
                    yield return Wait.Frame;
                }
        }

        static IEnumerable<MapData> Maps()
        {
            var storage = ActorCatalogue.Make();
            var types = storage._staticActorsReferences.Where(entry => (int)entry.Key < 10000 || storage._staticActorsReferences.GetValueOrDefault((ActorStaticType)((int)entry.Key % 10000))?.GetIcon() != entry.Value.GetIcon())
                .Select(entry => (Type: (Enum)entry.Key, Name: entry.Value.GetIcon()!.Value.Name, IsLarge: storage.GetActorForm(entry.Key).IsMulticell))
                .Concat(storage._dynamicActorsReferences.Select(entry => (Type: (Enum)entry.Key, Name: entry.Value.GetIcon()!.Value.Name, IsLarge: false)))
                .OrderByDescending(thing => thing.IsLarge).ThenBy(thing => thing.Type is ActorDynamicType).ThenBy(thing => string.Concat(thing.Name.TakeWhile(letter => !char.IsDigit(letter)))).ThenBy(thing => thing.Name.Length).ThenBy(thing => thing.Name);
            foreach (var kind in types.GroupBy(thing => thing.IsLarge))
                foreach (var lawn in kind.Chunk(kind.Key ? Side * Side / 4 : Side * Side))
                {
                    var map = Land.Map(0, 0, 0, GlobalEnums.TileSubType.CampGrass, [.. Enumerable.Repeat(new string('.', Side), Side)]);
                    var step = kind.Key ? 2 : 1;
                    // Begins at the far corner and goes row by row.
                    foreach (var (place, thing) in lawn.Index())
                    {
                        var cell = new Cell(place * step % Side, Side - step - place * step / Side * step);
                        if (thing.Type is ActorStaticType type) map.StaticObjects.Add(ActorDataCreator.GenerateStaticItemData(cell, type));
                        else map.DynamicObjects.Add(ActorDataCreator.GenerateDynamicItemData((ActorDynamicType)thing.Type, new((cell.X - cell.Y) * 1.25f, (cell.X + cell.Y) * .78125f, 0)));
                    }
                    yield return map;
                }
        }
    }
}
