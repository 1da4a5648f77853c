namespace Qel.Vo;

/// <summary>An actor that moves freely instead of standing on cells.</summary>
public partial class ActorDynamic : Actor
{
    public DynamicItemData? DataDynamic => Data as DynamicItemData;
    public DynamicActorConfig? Config => DataDynamic is { } data ? ActorConfigStorage.Instance.GetDynamicObject(data.ObjectType) : null;
    public ActorAnimalVisual? AnimalVisual => ActorVisual as ActorAnimalVisual;

    /// <summary>The position in its data, which is that of the last save or of its creation. Use TransformPosition for the current one.</summary>
    public override Vector3 WorldPosition => DataDynamic?.currentPosition ?? default;

    /// <summary>The cell below the current position.</summary>
    public override Cell TilePosition => CellConverter.WorldToCell(TransformPosition);

    public override ActorConfig? GetConfig() => Config;

    public Vector3 TileToWorldPos(Cell cell) => CellConverter.CellToWorld(cell);

    public void ShiftToPos(Vector3 pos) => ShiftTo(pos);

    public override void Configurate(ActorItemData data)
    {
        base.Configurate(data);
        UpdatePathMoving();
        this.On<SavePrepareEvent>(SaveActorData);
    }

    public void UpdatePathMoving()
    {
        if (Object.FindBelow<ActorPathMovingComponent>() is not { } path) return;
        path.Enabled = DataDynamic?.IsMovingOnPath ?? false;
        path.InitActor(this);
    }

    public void SaveActorData(SavePrepareEvent e)
    {
        if (DataDynamic != null) DataDynamic.currentPosition = TransformPosition;
    }
}
