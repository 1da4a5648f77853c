namespace Qel.Vo;

/// <summary>The cloud over one cell of a closed zone, and the mist that replaces it when the zone may open next.</summary>
public sealed partial class CloudSceneObject : Component, ICullable
{
    internal const float SwellSeconds = .22f;
    const float RiseSeconds = .35f, SettleSeconds = .6f;

    const int OverFlowers = 100_000;

    static readonly Vector2 _reach = new(1.5f, .8f);

    readonly SceneObject _root;
    readonly Figure _cloud;
    readonly CloudLook _look;
    Figure? _mist, _crest;
    CloudStand? _stand;
    float _size;
    bool _isDestroying;

    public event Action<Figure>? MistMade;

    public Figure CloudRenderer => _cloud;
    public Figure? MistRenderer => _mist;
    public CloudAnimationUnlocking CloudAnimationUnlocking { get; }
    public CloudAnimationToMist CloudsToMistAnimation { get; }
    public SceneObject? GlowParticlesVFX { get; private set; }
    public Cell Position { get; private set; }
    public IPlaygroundLayersContainer Core { get; private set; } = null!;

    public GroundTileObject? Tile => Core.GroundLayer.GetTileAt<GroundTileObject>(Position) is { } tile && tile.IsAlive() ? tile : null;
    public ActorStatic? ActorStatic => Core.ActorsLayer.GetStaticActorAt(Position) is { } actor && actor.IsAlive() ? actor : null;
    internal bool IsMisted => _mist is { Object.Active: true };

    public Box Rectangle
    {
        get
        {
            var place = new Vector2(Object.WorldPosition.X, Object.WorldPosition.Y);
            return new(place - _reach, place + _reach);
        }
    }

    public void Configurate(Cell position, IPlaygroundLayersContainer core)
    {
        (Position, Core) = (position, core);
        Object.Name += position.ToString();
        CloudAnimationUnlocking.Configurate(this);
        CloudsToMistAnimation.Configurate(this);
        _cloud.Order = ObjectRendersOrderOverrider.GetRenderOrderByTilePosition(position);
        CullingManager.Instance?.RegisterStatic(this);
    }

    public void OnCullingEnable() => Show(true);

    public void OnCullingDisable() => Show(false);

    /// <summary>Fits the cloud to its neighbours, at once or with an animation.</summary>
    internal void Settle(CloudStand stand, bool isInstant)
    {
        if (stand == _stand) return;
        (_stand, _size) = (stand, _look.Size(stand));
        CloudsToMistAnimation._originCloudPosition = _look.Place(stand);
        _cloud.Colour = _look.Tint(stand);
        if (stand == CloudStand.OverLand && _crest == null) _cloud.Object.Add(_crest = MakeCrest());
        Float(false);
        if (isInstant) (_cloud.Object.Position, _cloud.Object.Scale) = (CloudsToMistAnimation._originCloudPosition, Sized(1, 1));
        else new Sequence(this).Append(_cloud.Object.MoveTo(CloudsToMistAnimation._originCloudPosition, SettleSeconds)).Join(_cloud.Object.ScaleTo(Sized(1, 1), SettleSeconds));
    }

    protected override void OnDestroyed()
    {
        _isDestroying = true;
        CullingManager.Instance?.DeregisterStatic(this);
    }

    /// <summary>Sets the layers: a moving cloud is drawn above resting ones, and its mist above the ground but below all clouds, as at rest. A resting cloud that hangs over open land is drawn behind the things there.</summary>
    internal void Float(bool isMoving)
    {
        if (_isDestroying) return;
        _cloud.Layer = isMoving ? SortingLayers.Sky : _stand == CloudStand.OverLand ? SortingLayers.Healing : SortingLayers.Clouds;
        _crest?.Layer = isMoving ? SortingLayers.Sky : SortingLayers.Clouds;
        if (_mist != null) (_mist.Layer, _mist.Order) = isMoving ? (SortingLayers.Healing, -OverFlowers) : (SortingLayers.Flowers, OverFlowers);
    }

    // Creates the mist on demand, since few zones show it at a time.
    internal Figure ShowMist()
    {
        if (_mist == null)
        {
            _mist = MakeMist();
            _mist.Order = OverFlowers;
            _root.Add(_mist);
            if (_look.IsPremium) _root.Add(GlowParticlesVFX = Glow());
            MistMade?.Invoke(_mist);
        }
        _mist.Object.Active = true;
        return _mist;
    }

    /// <summary>Over bought land, lets a full cloud grow out of the mist before it leaves. Elsewhere only the mist fades.</summary>
    internal void Rise(float delay)
    {
        var picture = _cloud.Object;
        if (picture.Active || !_look.IsPremium) return;
        Float(true);
        _mist?.FadeTo(0, RiseSeconds).Delay(delay + RiseSeconds);
        (picture.Active, picture.Position, picture.Scale) = (true, CloudsToMistAnimation._originCloudPosition, Vector3.Zero);
        picture.ScaleTo(Sized(1, 1), RiseSeconds).Delay(delay).Ease(Ease.OutBack);
    }

    /// <summary>Squeezes and stretches the cloud before it leaves.</summary>
    internal Sequence Swell()
    {
        var picture = _cloud.Object;
        return new Sequence(this)
            .Call(() =>
            {
                if (_look.IsNapping) _cloud.Sprite = _look.Awake;
                _root.Add(Burst());
            })
            .Append(picture.ScaleTo(Sized(1.1f, .9f), SwellSeconds * .36f))
            .Append(picture.ScaleTo(Sized(.9f, 1.12f), SwellSeconds * .36f))
            .Append(picture.ScaleTo(Sized(1, 1), SwellSeconds * .28f));
    }

    // Switches only the drawing off. Activating hundreds of objects while the view moves would cost more than drawing all clouds.
    void Show(bool isSeen)
    {
        if (_isDestroying) return;
        _cloud.Enabled = isSeen;
        if (_crest != null) _crest.Enabled = isSeen;
        if (_mist != null) _mist.Enabled = isSeen;
    }

    Vector3 Sized(float width, float height) => new(width * _size, height * _size, 1);

    internal Sequence FadeCloud(float seconds) => new Sequence(this).Append(_cloud.FadeTo(0, seconds)).Join(_mist?.FadeTo(0, seconds)).Join(_crest?.FadeTo(0, seconds));
}
