namespace Qel.Vo;

/// <summary>Keeps windows from opening while a tutorial speaks.</summary>
public sealed class TutorialDialogUiLocker : IUILocker
{
    int _lockCounter;

    public bool IsLocked => _lockCounter > 0;

    public void AddLock() => _lockCounter++;

    public void RemoveLock() => _lockCounter = Math.Max(0, _lockCounter - 1);

    public void ClearLocks() => _lockCounter = 0;
}
