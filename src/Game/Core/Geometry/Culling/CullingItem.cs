namespace Nuvi.Sketch;

/// <summary>An object and the groups that it touches. It is switched on while one of them is visible.</summary>
public sealed class CullingItem(ICullable cullable)
{
    // Lists, because an object touches only a few groups.
    readonly List<CullingGroup> _counter = [], _owners = [];

    public ICullable Cullable { get; } = cullable;

    /// <summary>The number of visible groups.</summary>
    public int Count => _counter.Count;

    internal bool AddOwner(CullingGroup group)
    {
        if (_owners.Contains(group)) return false;
        _owners.Add(group);
        return true;
    }

    internal void IncreaseCounter(CullingGroup group)
    {
        if (_counter.Contains(group)) return;
        _counter.Add(group);
        Check();
    }

    internal void DecreaseCounter(CullingGroup group)
    {
        _counter.Remove(group);
        Check();
    }

    internal void Deregister()
    {
        foreach (var group in _owners) group.Remove(this);
        _owners.Clear();
        _counter.Clear();
        Check();
    }

    void Check()
    {
        if (_counter.Count > 0 || _owners.Count == 0) Cullable.OnCullingEnable();
        else Cullable.OnCullingDisable();
    }
}
