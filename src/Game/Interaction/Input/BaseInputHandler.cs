namespace Qel.Vo;

/// <summary>Base of the handlers that carry out a touch on the field.</summary>
public abstract class BaseInputHandler
{
    [Inject] public IPlaygroundLayersContainer Core { get; internal set; } = null!;
    [Inject] public ICellConverter CellConverter { get; internal set; } = null!;

    public DragAndDropProcess DropProcess { get; internal set; } = null!;

    /// <summary>True once the touch has been ended, though the pointer may still be down.</summary>
    public bool IsIgnoringNow { get; private set; }

    /// <summary>Whether a tap waits for a second one before it takes effect.</summary>
    public virtual bool IsHaveDoubleTap => true;

    public abstract void HandleBeginDrag(Vector3 worldPosition);

    public abstract void HandleDrag(Vector3 worldPosition);

    public abstract void HandleEndDrag(Vector3 worldPosition);

    public abstract void OnTap(Vector3 worldPosition, bool isLongTap);

    public virtual void DoubleTap() { }

    /// <summary>Called when the next touch has begun.</summary>
    public virtual void OtherStarted() { }

    /// <summary>Ends the touch without a drop. When a window takes the touch (isUiRelease), a lifted actor is also put down.</summary>
    public virtual void Release(bool isUiRelease)
    {
        IsIgnoringNow = true;
        DropProcess.Release();
    }

    public virtual bool IsSameCurrentActor(Actor? actor) => false;

    /// <summary>Shows what closed or dead land needs before it can be used.</summary>
    protected void ShowWhatLandNeeds(Cell cell)
    {
        if (Core.GroundLayer.GetTileAt<GroundTileObject>(cell) is not { Data: { IsUnderClouds: false } data } tile) return;
        if (data.TileType == GlobalEnums.TileType.locked) tile.GroundTileSlider.DisplayProgressBar();
        if (data.TileType == GlobalEnums.TileType.death) tile.DisplayPopup();
    }
}
