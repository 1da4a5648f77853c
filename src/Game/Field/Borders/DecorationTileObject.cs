namespace Qel.Vo;

/// <summary>A piece of scenery. Its sprite comes from the biome's ground data.</summary>
public sealed class DecorationTileObject : Component, IGroundVisualSet, ICullable
{
    static readonly Vector2 _frogPlace = new(-.42f, .12f), _frogSize = new(.8f, .6f);

    internal Figure _renderer = new();
    internal IReadOnlyDictionary<Biome, string> _visualData = GroundLooks.Paths;
    GroundVisualData? _visual;
    TileDataBase? _data;

    internal DecorationTileObject() => Build(new SceneObject(null, [_renderer]));

    public Box Rectangle => _renderer.Bounds;

    public async Task Init(TileDataBase data)
    {
        var biome = GameLevelManager.IsCamp() ? Biome.Camp : GameLevelManager.CurBiome;
        _data = data;
        Object.Name += data.position.ToString();
        if (!_visualData.TryGetValue(biome, out var path)) Log.Error($"decoration at {data.position} does not contain visual data for biome = {biome}");
        else if ((_visual = await Store.FindLater<GroundVisualData>(path)) != null && this.IsAlive())
        {
            _visual.SetSprite(this, data);
            if (_visual.IsLit(data)) LitWindow.Light(_renderer, _renderer.Sprite);
            if (_visual.Floats(data)) Sway();
            if (_visual.Dives(data)) ComeAndGo();
            if (_visual.HasFrog(data)) AnswerTaps();
        }
        CullingManager.Instance?.RegisterStatic(this);
    }

    public void SetSprite(Sprite sprite) => (_renderer.Sprite, _renderer.Material) = (sprite, SpriteMeshWrapper.MaterialOf(SpriteMeshWrapper.Daylight));

    /// <summary>Adds the offset to the position that the scenery layer has given.</summary>
    public void SetPosition(Vector3 pos) => Object.Position += pos;

    public void SetLayer(string? layerName)
    {
        if (!string.IsNullOrEmpty(layerName)) _renderer.Layer = layerName;
    }

    public void OnCullingEnable() => _renderer.Enabled = true;

    public void OnCullingDisable() => _renderer.Enabled = false;

    protected override void OnDestroyed() => CullingManager.Instance?.DeregisterStatic(this);

    void ComeAndGo()
    {
        var (diver, collider) = (Enliven(ArtClips.Divers), new Collider());
        _renderer.Object.Add(diver.With(collider, new SkeletonInOutStateChanger
        {
            _animation = diver, _collider = collider, _minIdleTime = 10, _maxIdleTime = 25, _minDisableTime = 8, _maxDisableTime = 30,
        }));
    }

    // The frog hops when it is tapped; the third time it dives and comes back later. Only the frog takes touches, since reeds can hide land.
    void AnswerTaps()
    {
        var reeds = Enliven(ArtClips.Frogs);
        reeds.Clip = ArtClips.Frogs["idle"];
        _renderer.Object.Add(reeds.With(new Collider { Centre = _frogPlace, Size = _frogSize }, new SkeletonOnClickCounterChanger { _onClickState = "hop", animationsOnMaxClick = ["dive", "back"] }));
    }

    // Replaces the still picture by one whose parts move.
    Puppet Enliven(IReadOnlyDictionary<string, Func<PuppetClip>> clips)
    {
        var puppet = new Puppet { Sprite = _renderer.Sprite, Material = _renderer.Material, Layer = _renderer.Layer, Order = _renderer.Order, Clips = clips };
        _renderer.Sprite = default;
        return puppet;
    }

    // Lets small boats rock, each with its own random speed.
    void Sway()
    {
        _renderer.Object.Angles = new(0, 0, -2.5f);
        _renderer.Object.MoveTo(new Vector3(0, .05f, 0), Chance.Between(1.1f, 1.5f)).Ease(Ease.InOutSine).Swing();
        _renderer.Object.TurnTo(new Vector3(0, 0, 2.5f), Chance.Between(1.7f, 2.3f)).Ease(Ease.InOutSine).Swing();
    }
}
