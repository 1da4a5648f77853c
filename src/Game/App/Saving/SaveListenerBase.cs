namespace Qel.Vo;

/// <summary>Where everybody asks for a save. One runs at a time; later wishes become one.</summary>
public abstract partial class SaveListenerBase : Component
{
    public bool IsDisabled { get; set; }
    public bool IsSaving { get; private set; }
    public bool IsPending => default;
    public bool HasPending => default;
    public bool IsReadyToSave => !IsDisabled && !IsSaving && !IsPending && !HasPending;

    public Task StartSaveProcess(bool isForce) => Task.CompletedTask;

    protected abstract Task SaveProcess(bool isForce);
}
