namespace Qel.Vo;

/// <summary>The scene object for one cell of the ground.</summary>
public sealed partial class GroundTileObject : Component, ICullable
{
    internal const float HealDelay = .2f;
    const float PopupSeconds = 2, GreetingSeconds = .3f;

    internal GroundTileSlider _groundTileSlider;
    internal GroundTileSlider _lockSlider;
    internal GroundVisual _groundVisual;
    internal ResourceLazyContainer<WorldCanvas> _tilePopup;
    Figure? _spriteRenderer;
    Routine? _popup;

    public TileData Data { get; set; } = null!;
    public Cell TilePosition => Data.position;
    public GroundTileSlider GroundTileSlider => _groundTileSlider;
    public GroundTileSlider LockSlider => _lockSlider;
    public ActorsLayer? ObjectsLayer { get; private set; }

    public Box Rectangle
    {
        get
        {
            var place = Object.WorldPosition;
            return new(new(place.X - 1.25f, place.Y - .75f), new(place.X + 1.25f, place.Y + .75f));
        }
    }

    public void Init(TileData data, ActorsLayer objectsLayer)
    {
        Object.Name = $"Tile {data.position} [Group: {data.TileGroup}]";
        (Data, ObjectsLayer) = (data, objectsLayer);
        _groundVisual.Configurate(this);
        _lockSlider.Configurate(data);
        _groundTileSlider.Configurate(data);
    }

    public void SetupVisualData(GroundVisualData data) => _groundVisual.VisualData = data;

    public void UpdateVisual()
    {
        if (Object.IsAwake) Run(_groundVisual.UpdateVisual());
    }

    /// <summary>Shows for a moment how dead land is brought to life.</summary>
    public void DisplayPopup()
    {
        _popup?.Stop();
        _popup = Run(ShowPopup());
    }

    public void OnHeal(OnHealEvent ev)
    {
        if (ev.TileData == Data) Run(Heal(ev));
    }

    public void OnTileLocked(OnTileLocked ev)
    {
        if (ev.Tile == Data) UpdateVisual();
    }

    public void OnCullingEnable() => Show(true);

    public void OnCullingDisable() => Show(false);

    protected override void OnCreated()
    {
        _spriteRenderer = Object.FindBelow<Figure>();
        CullingManager.Instance?.RegisterTile(this);
    }

    protected override void OnDestroyed() => CullingManager.Instance?.DeregisterTile(this);

    IEnumerator<Wait> Heal(OnHealEvent ev)
    {
        if (ev.IsHealedByWater) Run(_groundTileSlider.OnHeal(ev));
        yield return Wait.Seconds(HealDelay + (ev.IsFullHeal ? ObjectsLayer!.Core.GroundLayer.HealWave.DelayOf(TilePosition) : 0));
        UpdateVisual();
        if (ev.IsFullHeal) Greet();
    }

    // Lets the thing on a healed tile bounce, since it can be used now.
    void Greet()
    {
        if (ObjectsLayer!.GetStaticActorAt(TilePosition) is not { } thing) return;
        thing.Object.Find<ActorSpriteByTile>()?.UpdateGraphics();
        if (thing.StandsOnLivingLand() && !thing.IsUserInteracted && thing.Object.Scale == Vector3.One) thing.RunDropAnimation(GreetingSeconds);
    }

    IEnumerator<Wait> ShowPopup()
    {
        var popup = _tilePopup.GetResource().Object;
        popup.Active = true;
        yield return Wait.Seconds(PopupSeconds);
        popup.Active = false;
    }

    void Show(bool isSeen)
    {
        if (_spriteRenderer.IsAlive()) _spriteRenderer.Enabled = isSeen;
    }
}
