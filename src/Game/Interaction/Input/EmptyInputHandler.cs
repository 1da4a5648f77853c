namespace Qel.Vo;

/// <summary>Handles a touch on land without a usable actor: clears the selection and shows what the land needs.</summary>
public sealed class EmptyInputHandler : BaseInputHandler
{
    [Inject] internal CampCloudsModule? _campCloudsModule;

    // A second tap does nothing here, so the first takes effect at once.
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
