namespace Qel.Vo;

/// <summary>The tab for one kind of bird. It is locked until the player has met this kind.</summary>
public sealed class MergeWindowTab : YourPetsWindowTab
{
    const float ClosedAlpha = .5f;

    readonly CanvasGroup _lockedState = new();

    internal MergeWindowTab() => Object.With(_lockedState);

    public bool IsLockedStateNow { get; private set; }

    internal void Show(bool isDiscovered, bool isSelected)
    {
        IsLockedStateNow = !isDiscovered || Info.ActorsCount == 0;
        _lockedState.Alpha = IsLockedStateNow ? ClosedAlpha : 1;
        TabViewChanged(isSelected);
    }

    protected override void OnTap()
    {
        if (!IsLockedStateNow) new OnMergeWindowTabClick(ChainID).Invoke();
    }
}
