#:project ../src/Game
#:property PublishAot=false
// Lists the objects of the game: what each grows into and gives. A word limits the list to names in the code that contain it:
//   dotnet run samples/Objects.cs Plant
using Qel.Vo;
using Qel.Vo.Configs;

var (actors, drops) = (ActorConfigStorage.Instance, DropConfigStorage.Instance);
List<IConfigStorage> tables = [actors, drops, IngameActivityConfigStorage.Instance];
var locator = new ConfigFilesLoadingLocator();
foreach (var table in tables) table.Configurate(locator);
foreach (var file in locator.GetConfigMetas(false)) file.CurLoader = ConfigsHelper.ResourcesLoader;
await Task.WhenAll(locator.LoadConfigJson());
locator.ApplyParsedConfigs(tables);

foreach (var row in actors.AllActorsConfigs)
{
    var line = $"{row.ObjectTypeGeneric} {row.ObjectTypeGeneric:D}{Chain(row)}{Gifts(row)}";
    if (args.Length < 1 || line.Contains(args[0], StringComparison.OrdinalIgnoreCase)) Console.WriteLine(line);
}

string Chain(ActorConfig row) => (row.Merge_chain_id == 0 ? "" : $", {row.Level} of {actors.GetItemsChain(row.Merge_chain_id)!.Count} in chain {row.Merge_chain_id}")
    + (row.CanBeMerged ? $", merges into {row.Evolve}" : "");

string Gifts(ActorConfig row)
{
    var lists = new List<(string Name, IEnumerable<DropConfig> Drops)>();
    if (row is StaticActorConfig still)
    {
        lists.Add(("gives", drops.Data.Where(drop => drop.Drop_ID == still.Drop_ID && drop.Drop_ID != 0)));
        foreach (var use in new[] { GlobalEnums.EventType.tap, GlobalEnums.EventType.harvest, GlobalEnums.EventType.merge_static_object })
            lists.Add(($"{use}", drops.Data.Where(drop => drop.Event_type == use && drop.Object_id == (int)still.Type)));
    }
    foreach (var name in new[] { "drop_1", "drop_2", "drop_id", "drop_by_time", "drop_on_spawn", "drop_on_kill", "die_drop_id", "transformation_drop_id", "merge_modifier" })
        if (row.Params.GetParam(name) is { } list) lists.Add((name, drops.Data.Where(drop => drop.Drop_ID == list.IntValue)));
    return string.Concat(lists.Where(list => list.Drops.Any()).Select(list => $"\n    {list.Name}: {string.Join(", ", list.Drops.Select(Gift))}"));
}

string Gift(DropConfig drop) => $"{drop.Value} {drop.DropObject}{(drop.Percents > 0 ? $" {drop.Percents}%" : "")}";
