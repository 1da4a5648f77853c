namespace Qel.Vo;

/// <summary>A coast that waves roll onto once its zone is open.</summary>
public sealed class IngameActivityWave : Component
{
    // So far out it begins, in the middle of the way it is at the shore.
    const float Way = 2.5f, FadeSeconds = .8f;

    readonly ConfigParams _row;
    readonly int _minTime, _maxTime;

    internal IngameActivityWave(ConfigParams row, IEnumerable<TileData> tiles)
    {
        _row = row;
        (CoastLineId, UnlockZoneId, _minTime, _maxTime) = (Number("group_id"), Number("unlock_zone_id"), Number("time_min"), Number("time_max"));
        Tiles = [.. tiles.Where(tile => tile.TileSubType == GlobalEnums.TileSubType.AtlantisCoastalLine && tile.TileGroup == UnlockZoneId)];
        Object.Position = new(GridInfo.Isometric.ToWorld(Tiles[Tiles.Count / 2].position), 0);
    }

    public int CoastLineId { get; }
    public int UnlockZoneId { get; }

    /// <summary>Seconds until it comes.</summary>
    public float WaveTime { get; private set; }

    public List<TileData> Tiles { get; }

    public void GenerateTime() => WaveTime = _minTime < _maxTime ? Random.Shared.Next(_minTime, _maxTime) : _minTime;

    public void SetTime(float time) => WaveTime = time;

    public void UpdateWaveTime(float time) => WaveTime -= time;

    public List<ActorStaticType> GetWaveDrop(int animalPower)
    {
        var drop = DropAPStorage.Instance.GetDropID(Number("drop_ap_id"), animalPower, DropApConfig.SourceType.ATWave);
        return drop == 0 ? [] : [.. DropConfigStorage.Instance.GetDropsWithEachChance(drop).SelectMany(row => row.GetStaticsDropCount())];
    }

    /// <summary>It swells far out, breaks over the coast and runs back.</summary>
    public void Roll(float seconds, float secondsAshore)
    {
        var outwards = Vector3.Normalize(Object.Position) * Way;
        foreach (var (i, tile) in Tiles.Index())
        {
            var shore = new Vector3(GridInfo.Isometric.ToWorld(tile.position), 0);
            var water = OpenScene.Place(new Figure { Sprite = i % 2 == 0 ? Art.fx_wave_2 : Art.fx_wave_1, Layer = SortingLayers.Drag, Alpha = 0, Object = { Name = "Wave", Position = shore + outwards } });
            water.FadeTo(1, FadeSeconds);
            new Sequence(water)
                .Append(water.MoveTo(shore, secondsAshore).Ease(Ease.InOutSine))
                .Append(water.MoveTo(shore + outwards / 2, seconds - secondsAshore).Ease(Ease.InOutSine))
                .Insert(seconds - FadeSeconds, water.FadeTo(0, FadeSeconds))
                .OnComplete(() => water.Object.Destroy());
        }
    }

    int Number(string name) => _row.GetParam(name)!;
}
