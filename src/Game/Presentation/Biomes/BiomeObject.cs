namespace Qel.Vo;

/// <summary>Something in a scene that looks different in each biome.</summary>
public abstract class BiomeObject : Component, ICullable
{
    bool _isRegistered;
    Figure? _sprite;

    public bool IsCullingEnabled { get; set; } = true;

    /// <summary>Called when it has changed to a new biome.</summary>
    public Action? OnBiomeSetCompleted { get; set; }

    public virtual Box Rectangle => _sprite?.Bounds ?? default;

    public virtual void OnCullingEnable() => Show(true);

    public virtual void OnCullingDisable() => Show(false);

    /// <summary>Adds what it has to load to the list, so that others can wait for it too.</summary>
    public abstract Task SetBiome(Biome activeBiome, List<Task> pending);

    public virtual void ResetObject() { }

    public void Register()
    {
        if (_isRegistered || BiomeManager.Instance is not { } manager) return;
        manager.RegisterBiomeObject(this);
        _isRegistered = true;
    }

    public void OnBiomeSet()
    {
        if (IsCullingEnabled) CullingManager.Instance?.RegisterStatic(this);
        OnBiomeSetCompleted?.Invoke();
    }

    protected override void OnStarted()
    {
        _sprite = Object.Find<Figure>();
        Run(RegisterLater());
    }

    protected override void OnDestroyed()
    {
        if (IsCullingEnabled) CullingManager.Instance?.DeregisterStatic(this);
    }

    IEnumerator<Wait> RegisterLater()
    {
        for (Register(); !_isRegistered; Register()) yield return Wait.Frame;
    }

    void Show(bool isSeen)
    {
        if (_sprite.IsAlive()) _sprite.Enabled = isSeen;
    }
}
