namespace Qel.Vo;

/// <summary>An animation: three plants merge on dead land and heal it.</summary>
sealed class DeadLandFilm : Component
{
    const float Width = 180, Height = 130, TileWidth = 84, TileHeight = 53, Foot = 18;
    const float LookSeconds = .6f, CarrySeconds = .9f, MergeSeconds = .25f, GrowSeconds = .35f, RestSeconds = 1.5f;

    static readonly Vector3 _dead = new(-44, -8, 0), _beside = new(0, -36, 0), _free = new(44, -8, 0), _far = new(44, 34, 0);

    readonly Picture _awake = Tile(Art.tile_grass_a, _dead), _first = Thing(Art.plant_2, 50), _second = Thing(Art.plant_2, 50), _third = Thing(Art.plant_2, 50), _grown = Thing(Art.plant_3, 62);
    readonly Picture _wing = Icon(Art.point_wing, 54).At(Centre, 24, 24);

    internal DeadLandFilm()
    {
        Build(Layers([Tile(Art.tile_dead, _dead), _awake, Tile(Art.tile_grass_b, _free), Tile(Art.tile_grass_a, _beside), _first, _third, _second, _grown]).Size(Width, Height));
        _third.Object.Add(_wing);
    }

    protected override void OnEnabled() => Run(Show());

    static Picture Tile(Sprite sprite, Vector3 place)
    {
        var tile = Picture(sprite).At(Centre).Size(TileWidth, TileHeight);
        tile.Object.Position = place;
        return tile;
    }

    static Picture Thing(Sprite sprite, float size) => Icon(sprite, size).At(Centre, 0, -Foot);

    IEnumerator<Wait> Show()
    {
        while (true)
        {
            (_first.Object.Position, _second.Object.Position, _third.Object.Position, _grown.Object.Position) = (_dead, _beside, _far, _dead);
            (_awake.Alpha, _grown.Object.Scale, _wing.Alpha) = (0, default, 1);
            foreach (var thing in (ReadOnlySpan<Picture>)[_first, _second, _third]) thing.Object.Scale = Vector3.One;
            yield return Wait.RealSeconds(LookSeconds);
            yield return _third.MoveTo(_free, CarrySeconds).Ease(Ease.InOutQuad).Unscaled();
            yield return _wing.FadeTo(0, MergeSeconds).Unscaled();
            _second.MoveTo(_dead, MergeSeconds).Ease(Ease.InQuad).Unscaled();
            yield return _third.MoveTo(_dead, MergeSeconds).Ease(Ease.InQuad).Unscaled();
            foreach (var thing in (ReadOnlySpan<Picture>)[_first, _second, _third]) thing.Object.Scale = default;
            _awake.FadeTo(1, GrowSeconds).Unscaled();
            yield return _grown.ScaleTo(1, GrowSeconds).Ease(Ease.OutBack).Unscaled();
            yield return Wait.RealSeconds(RestSeconds);
        }
    }
}
