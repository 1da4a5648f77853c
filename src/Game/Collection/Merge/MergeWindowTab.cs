namespace Qel.Vo;

/// <summary>One kind of bird, also one that the player has not met: it is closed until there is one on the land.</summary>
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
