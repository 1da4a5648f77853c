namespace Qel.Vo;

/// <summary>Base of the components that look different in each biome.</summary>
public abstract class BiomeObject : Component, ICullable
{
    bool _isRegistered;
    Figure? _sprite;

    public bool IsCullingEnabled { get; set; } = true;

    public Action? OnBiomeSetCompleted { get; set; }

    public virtual Box Rectangle => _sprite?.Bounds ?? default;

    public virtual void OnCullingEnable() => Show(true);

    public virtual void OnCullingDisable() => Show(false);

    /// <summary>Applies a biome. Loading tasks are added to pending, so that the caller can wait for all of them.</summary>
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
