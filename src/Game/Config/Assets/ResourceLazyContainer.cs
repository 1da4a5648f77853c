namespace Qel.Vo;

/// <summary>Creates a piece of interface on first use, and hides it during animations on the field.</summary>
public sealed class ResourceLazyContainer<T>(Func<T> template) : Component where T : Component
{
    // The piece lies in an extra object that is hidden instead, because the piece changes its own Active as well.
    SceneObject? _curtain;
    T? _resourceObject;

    public T GetResource()
    {
        if (_resourceObject.IsAlive()) return _resourceObject;
        _resourceObject = template();
        Object.Add(_curtain = new(null, [_resourceObject]));
        return _resourceObject;
    }

    protected override void OnCreated() => this.On<GameLockUpdateEvent>(OnLock);

    void OnLock(GameLockUpdateEvent e)
    {
        if (e.GameLockToUpdate == GameLock.AnimationOnField) _curtain?.Active = !e.IsLocked;
    }
}
