namespace Qel.Vo;

/// <summary>Where everybody asks for a save. One runs at a time; later wishes become one.</summary>
public abstract partial class SaveListenerBase : Component, IFrame
{
    PendingSave? _pendingSave;
    PendingDelegate? _pendingDelegate;

    /// <summary>True while the field cannot be saved.</summary>
    public delegate bool PendingDelegate();

    /// <summary>Wishes are dropped meanwhile.</summary>
    public bool IsDisabled { get; set; }
    public bool IsSaving { get; private set; }
    public bool IsPending => _pendingDelegate?.Invoke() ?? false;
    public bool HasPending => !IsDisabled && _pendingSave != null;
    public bool IsReadyToSave => !IsDisabled && !IsSaving && !IsPending && !HasPending;

    public void SetPendingDelegate(PendingDelegate isBlocked) => _pendingDelegate = isBlocked;

    /// <summary>Ends when the save is done, or when the wish waits for its turn.</summary>
    public async Task StartSaveProcess(bool isForce)
    {
        if (IsDisabled) return;
        var wish = new PendingSave(isForce || _pendingSave is { IsForce: true });
        if (IsSaving || IsPending)
        {
            _pendingSave = wish;
            return;
        }
        (IsSaving, _pendingSave) = (true, null);
        try
        {
            new SavePrepareEvent().Invoke();
            await SaveProcess(wish.IsForce);
        }
        finally { IsSaving = false; }
    }

    /// <summary>Together with all that changes in the same moment: one thing may go for another to come.</summary>
    public void SaveWithNextFrame()
    {
        if (!IsDisabled) _pendingSave ??= new(IsForce: false);
    }

    /// <summary>Saves what there is now, once the field can be saved, and ends when that was done.</summary>
    public Task SaveAll()
    {
        StartSaveProcess(true).Forget();
        return EndOfSaves();
    }

    /// <summary>Nothing after that. For whoever closes the place.</summary>
    public async Task SaveAndDisable()
    {
        await SaveAll();
        IsDisabled = true;
    }

    public void OnFrame()
    {
        if (!IsSaving && HasPending && !IsPending) StartSaveProcess(false).Forget();
    }

    protected abstract Task SaveProcess(bool isForce);

    protected override void OnCreated()
    {
        App.Paused += OnPaused;
        App.Focused += OnFocused;
        App.Quitting += OnQuit;
    }

    protected override void OnDestroyed()
    {
        App.Paused -= OnPaused;
        App.Focused -= OnFocused;
        App.Quitting -= OnQuit;
    }

    void OnPaused(bool isPaused)
    {
        if (isPaused) SaveBeforeEnd();
    }

    void OnFocused(bool isFocused)
    {
        if (!isFocused) StartSaveProcess(true).Forget();
    }

    void OnQuit() => SaveBeforeEnd();

    // A merge or a drop that is under way ends first.
    void SaveBeforeEnd()
    {
        App.KeepOpen(SaveAll());
    }

    async Task EndOfSaves()
    {
        while (this.IsAlive() && (IsSaving || HasPending)) await Wait.Frame;
    }

    sealed record PendingSave(bool IsForce);
}
