namespace Qel.Vo;

/// <summary>Held by whoever speaks in a lesson: windows wait until he is done.</summary>
public sealed class TutorialDialogUiLocker : IUILocker
{
    int _lockCounter;

    public event Action? OnUnlocked;

    public bool IsLocked => _lockCounter > 0;

    public void AddLock() => _lockCounter++;

    public void RemoveLock()
    {
        _lockCounter = Math.Max(0, _lockCounter - 1);
        if (!IsLocked) OnUnlocked?.Invoke();
    }

    public void ClearLocks()
    {
        _lockCounter = 0;
        OnUnlocked?.Invoke();
    }
}
