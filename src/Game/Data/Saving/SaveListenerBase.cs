namespace Qel.Vo;

/// <summary>Receives all requests to save. Only one save runs at a time; requests made meanwhile are merged into one.</summary>
public abstract partial class SaveListenerBase : Component, IFrame
{
    // Each save takes a few milliseconds of its frame, and the things that fall when a zone opens would ask for many in a row.
    const float Rest = 1;

    PendingSave? _pendingSave;
    PendingDelegate? _pendingDelegate;
    double _next;

    /// <summary>Returns true while the field cannot be saved.</summary>
    public delegate bool PendingDelegate();

    /// <summary>While this is true, requests are ignored.</summary>
    public bool IsDisabled { get; set; }

    /// <summary>True from the moment in which the player leaves the place, while the last save still runs.</summary>
    public bool IsClosing { get; private set; }
    public bool IsSaving { get; private set; }
    public bool IsPending => _pendingDelegate?.Invoke() ?? false;
    public bool HasPending => !IsDisabled && _pendingSave != null;
    public bool IsReadyToSave => !IsDisabled && !IsSaving && !IsPending && !HasPending;

    public void SetPendingDelegate(PendingDelegate isBlocked) => _pendingDelegate = isBlocked;

    /// <summary>Completes when the save is done, or at once when the request has to wait.</summary>
    public async Task StartSaveProcess(bool isForce)
    {
        if (IsDisabled) return;
        var wish = new PendingSave(isForce || _pendingSave is { IsForce: true });
        if (IsSaving || IsPending)
        {
            _pendingSave = wish;
            return;
        }
        (IsSaving, _pendingSave, _next) = (true, null, Clock.RealSeconds + Rest);
        try
        {
            new SavePrepareEvent().Invoke();
            await SaveProcess(wish.IsForce);
        }
        finally { IsSaving = false; }
    }

    /// <summary>Saves in the next frame, or a second after the last save, so that changes that belong together are in one save.</summary>
    public void SaveWithNextFrame()
    {
        if (!IsDisabled) _pendingSave ??= new(IsForce: false);
    }

    /// <summary>Saves the current state as soon as possible, and completes when that is done.</summary>
    public Task SaveAll()
    {
        StartSaveProcess(true).Forget();
        return EndOfSaves();
    }

    /// <summary>Saves, then ignores all further requests. Call it when the place closes.</summary>
    public async Task SaveAndDisable()
    {
        IsClosing = true;
        await SaveAll();
        IsDisabled = true;
    }

    public void OnFrame()
    {
        if (!IsSaving && HasPending && !IsPending && (_pendingSave!.IsForce || Clock.RealSeconds >= _next)) StartSaveProcess(false).Forget();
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

    // The program stays open until running merges and drops have ended and are saved.
    void SaveBeforeEnd()
    {
        App.KeepOpen(SaveAll());
    }

    async Task EndOfSaves()
    {
        while (this.IsAlive() && (IsSaving || HasPending))
        {
            _next = 0;
            await Wait.Frame;
        }
    }

    sealed record PendingSave(bool IsForce);
}
