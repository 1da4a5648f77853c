namespace Qel.Vo;

/// <summary>A piece of interface that is made when it is first asked for. It hides while the field shows something.</summary>
public sealed class ResourceLazyContainer<T>(Func<T> template) : Component where T : Component
{
    // Between the two, because the piece hides and shows itself for reasons of its own.
    SceneObject? _curtain;
    T? _resourceObject;

    public T GetResource()
    {
        if (_resourceObject.IsAlive()) return _resourceObject;
        _resourceObject = template();
        Object.Add(_curtain = new(null, [_resourceObject]));
        return _resourceObject;
    }

    protected override void OnCreated() => EventObserversDisposer.BindGameEventObserver<GameLockUpdateEvent>(this, OnLock);

    void OnLock(GameLockUpdateEvent e)
    {
        if (e.GameLockToUpdate == GameLock.AnimationOnField) _curtain?.Active = !e.IsLocked;
    }
}
