namespace Qel.Vo;

/// <summary>What one touch does to the field.</summary>
public abstract class BaseInputHandler
{
    [Inject] public IPlaygroundLayersContainer Core { get; internal set; } = null!;
    [Inject] public ICellConverter CellConverter { get; internal set; } = null!;

    public DragAndDropProcess DropProcess { get; internal set; } = null!;

    /// <summary>It is over, though the pointer may still be down.</summary>
    public bool IsIgnoringNow { get; private set; }

    /// <summary>Whether a tap waits for a second one.</summary>
    public virtual bool IsHaveDoubleTap => true;

    public abstract void HandleBeginDrag(Vector3 worldPosition);

    public abstract void HandleDrag(Vector3 worldPosition);

    public abstract void HandleEndDrag(Vector3 worldPosition);

    public abstract void OnTap(Vector3 worldPosition, bool isLongTap);

    public virtual void DoubleTap() { }

    /// <summary>The next touch has begun.</summary>
    public virtual void OtherStarted() { }

    /// <summary>Ends it without a drop. In favour of interface, what was lifted also goes back.</summary>
    public virtual void Release(bool isUiRelease)
    {
        IsIgnoringNow = true;
        DropProcess.Release();
    }

    public virtual bool IsSameCurrentActor(Actor? actor) => false;

    /// <summary>Land that cannot be used says what it needs.</summary>
    protected void ShowWhatLandNeeds(Cell cell)
    {
        if (Core.GroundLayer.GetTileAt<GroundTileObject>(cell) is not { Data: { IsUnderClouds: false } data } tile) return;
        if (data.TileType == GlobalEnums.TileType.locked) tile.GroundTileSlider.DisplayProgressBar();
        if (data.TileType == GlobalEnums.TileType.death) tile.DisplayPopup();
    }
}
