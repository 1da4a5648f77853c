namespace Qel.Vo;

/// <summary>A piece of interface that is made when it is first asked for. It hides while the field shows something.</summary>
public sealed class ResourceLazyContainer<T>(Func<T> template) : Component where T : Component
{
    T? _resourceObject;

    public T GetResource()
    {
        if (_resourceObject.IsAlive()) return _resourceObject;
        _resourceObject = template();
        Object.Add(_resourceObject);
        return _resourceObject;
    }

    protected override void OnCreated() => EventObserversDisposer.BindGameEventObserver<GameLockUpdateEvent>(this, OnLock);

    void OnLock(GameLockUpdateEvent e)
    {
        if (e.GameLockToUpdate == GameLock.AnimationOnField && Object.IsAwake && _resourceObject.IsAlive()) _resourceObject.Object.Active = !e.IsLocked;
    }
}
