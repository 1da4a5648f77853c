namespace Qel.Vo;

/// <summary>A touch on nothing that can be used: the land answers, and what was selected is no longer.</summary>
public sealed class EmptyInputHandler : BaseInputHandler
{
    [Inject] internal CampCloudsModule? _campCloudsModule;

    // Nothing would come of a second tap, so the first need not wait for it.
    public override bool IsHaveDoubleTap => false;

    public override void HandleBeginDrag(Vector3 worldPosition)
    {
        var cell = CellConverter.WorldToCell(worldPosition);
        new OnEndDragActor(cell, null).Invoke();
        ShowWhatLandNeeds(cell);
    }

    public override void HandleDrag(Vector3 worldPosition) { }

    public override void HandleEndDrag(Vector3 worldPosition) => DropProcess.Release();

    public override void OnTap(Vector3 worldPosition, bool isLongTap)
    {
        DropProcess.Release();
        if (Core.GroundLayer.GetTileAt(worldPosition) is { } tile) _campCloudsModule?.OnClick(tile);
    }
}
