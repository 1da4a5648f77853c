namespace Qel.Vo.Configs;

/// <summary>
/// What the game hands out, and the rules of chance by which it is picked. A row of <see cref="ActorStaticType.Random_Drop"/>
/// stands for picks from the rows of another drop id.
/// </summary>
public sealed class DropConfigStorage : ConfigStorageBase<DropConfigStorage, DropConfig>
{
    public const string UserGroupParam = "ingame_rewards";

    ConfigGroupStorage<DropConfig> _configGroups = new();
    DropsOfGroup _drops = new([]);

    public override string DefaultConfigFileName => "drop";
    public override string OverrideName => "drop_override";
    public string ConfigMADFileName => "drop_mad";
    public string OverrideNameMAD => "drop_mad_override";
    public string ConfigATLFileName => "drop_atl";
    public string OverrideNameATL => "drop_atl_override";

    // The group can change between two lookups, without a load.
    DropsOfGroup Drops
    {
        get
        {
            var rows = _configGroups.GetGroupConfigsFirebase();
            return ReferenceEquals(rows, _drops.Rows) ? _drops : _drops = new(rows);
        }
    }

    public override void Configurate(ConfigFilesLoadingLocator locator)
    {
        locator.AddConfigFile(DefaultConfigFileName, new(DefaultConfigFileName, OverrideName));
        locator.AddConfigFile(ConfigMADFileName, new(ConfigMADFileName, OverrideNameMAD));
        locator.AddConfigFile(ConfigATLFileName, new(ConfigATLFileName, OverrideNameATL));
    }

    public override void LoadConfigData(ConfigFilesLoadingLocator locator)
    {
        Data =
        [
            .. locator.GetParsedData<DropConfig>(DefaultConfigFileName),
            .. locator.GetParsedData<DropConfig>(ConfigMADFileName),
            .. locator.GetParsedData<DropConfig>(ConfigATLFileName),
        ];
        _configGroups = Data.ByUserGroup(UserGroupParam);
    }

    public DropConfig GetDrop(int dropId) =>
        Validate(Drops.ById[dropId].FirstOrDefault()) ?? throw new KeyNotFoundException($"Drop with id {dropId} not found");

    public DropConfig? GetDrop(GlobalEnums.EventType eventType, int objectId) => Validate(Drops.ByObject[(eventType, objectId)].FirstOrDefault());

    public DropConfig? GetDropByType(int dropId, GlobalEnums.EventType eventType) =>
        Validate(Drops.ById[dropId].FirstOrDefault(drop => drop.Event_type == eventType));

    public DropConfig? GetDropByType(Enum type, GlobalEnums.EventType eventType)
    {
        var number = (ActorStaticType)Convert.ToInt32(type, CultureInfo.InvariantCulture);
        return Validate(Drops.ByEvent[eventType].FirstOrDefault(drop => drop.StaticDrop == number));
    }

    public List<DropConfig> GetDropsByObjId(GlobalEnums.EventType eventType, int objectId) => Validate([.. Drops.ByObject[(eventType, objectId)]]);

    public List<DropConfig> GetDropsByEventType(GlobalEnums.EventType eventType) => Validate([.. Drops.ByEvent[eventType]]);

    public List<DropConfig> GetDropsByType(GlobalEnums.EventType eventType) => GetDropsByEventType(eventType);

    /// <summary>In the order of the table. What a random drop stands for is not among them.</summary>
    public List<int> GetDropIds(GlobalEnums.EventType eventType) => [.. Drops.ByEvent[eventType].Select(drop => drop.Drop_ID).Distinct()];

    /// <summary>The rows as the table has them.</summary>
    public List<DropConfig> GetDropsByIdRaw(int dropId)
    {
        List<DropConfig> drops = [.. Drops.ById[dropId]];
        if (drops.Count == 0) Log.Error($"Not found drop for id {dropId}");
        return drops;
    }

    public List<DropConfig> GetDropsById(int dropId)
    {
        var drops = GetDropsByIdRaw(dropId);
        ApplyRandomDrop(drops);
        return drops;
    }

    /// <summary>Puts picks of one thing each, all equally likely, in the place of random drops.</summary>
    public void ApplyRandomDrop(List<DropConfig> drops)
    {
        // Picks come behind the others and are looked at as well.
        for (var i = 0; i < drops.Count; i++)
        {
            var drop = drops[i];
            if (!IsRandom(drop)) continue;
            for (var pick = 0; pick < drop.Value; pick++)
                if (HitPercents(drop.Percents) && GetDropsByIdRaw(drop.ExtendedDropId) is { Count: > 0 } source)
                    drops.Add(Chance.Of(source).CreateCopyRandomDrop());
            drops.RemoveAt(i--);
        }
    }

    /// <summary>One row by weight. A weight w holds w + 1 rolls, and a row without one takes all that reach it.</summary>
    public DropConfig? RandomDrop(List<DropConfig> drops)
    {
        var roll = Chance.Whole(0, drops.Sum(drop => drop.Percents) + 1);
        foreach (var drop in drops)
        {
            if (drop.Percents == 0 || roll <= drop.Percents) return Validate(drop);
            roll -= drop.Percents + 1;
        }
        return null;
    }

    /// <summary>Each row rolls for itself; when all fail, the likeliest is given.</summary>
    public List<ActorStaticType> GetAllDropWithEachChance(int dropId)
    {
        var drops = GetDropsById(dropId);
        List<ActorStaticType> types = [.. drops.Where(drop => HitPercents(drop.Percents)).SelectMany(drop => drop.GetStaticsDropCount())];
        return types.Count > 0 ? types : Likeliest(drops, dropId).GetStaticsDropCount();
    }

    /// <summary>Each row rolls for itself; when all fail, the likeliest is given.</summary>
    public List<DropConfig> GetDropsWithEachChance(int dropId)
    {
        var drops = GetDropsById(dropId);
        var hits = drops.FindAll(drop => HitPercents(drop.Percents));
        return hits.Count > 0 ? hits : [Likeliest(drops, dropId)];
    }

    public ActorStaticType GetDropByChance(int dropId) => GetAllDropWithEachChance(dropId)[0];

    /// <summary>The picks by weight that a random drop stands for.</summary>
    public List<DropConfig> GetExtendedConfigs(DropConfig drop)
    {
        var source = GetDropsById(drop.ExtendedDropId);
        var picks = new List<DropConfig>();
        for (var i = 0; i < drop.Value; i++)
            if (RandomDrop(source) is { } pick) picks.Add(pick);
        return picks;
    }

    public DropConfig? Validate(DropConfig? drop) => drop != null && IsRandom(drop) ? GetExtendedConfigs(drop).FirstOrDefault() : drop;

    /// <summary>Changes the list that it is given: picks take the place of random drops, behind the others.</summary>
    public List<DropConfig> Validate(List<DropConfig> drops)
    {
        var picks = new List<DropConfig>();
        for (var i = drops.Count - 1; i >= 0; i--)
        {
            if (!IsRandom(drops[i])) continue;
            picks.AddRange(GetExtendedConfigs(drops[i]));
            drops.RemoveAt(i);
        }
        drops.AddRange(picks);
        return drops;
    }

    /// <summary>0 always hits; else a roll from 0 to 100 must not be higher.</summary>
    public bool HitPercents(int percent) => percent == 0 || Chance.Whole(0, 101) <= percent;

    static bool IsRandom(DropConfig drop) => drop.StaticDrop == ActorStaticType.Random_Drop;

    static DropConfig Likeliest(List<DropConfig> drops, int dropId) => drops.Where(drop => drop.Percents > 0).MaxBy(drop => drop.Percents)
        ?? throw new ArgumentOutOfRangeException(nameof(dropId), dropId, "No row of this drop gives anything");
}
