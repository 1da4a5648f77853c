namespace Qel.Vo;

/// <summary>A thing that moves freely.</summary>
public partial class ActorDynamic : Actor
{
    public DynamicItemData? DataDynamic => Data as DynamicItemData;
    public DynamicActorConfig? Config => DataDynamic is { } data ? ActorConfigStorage.Instance.GetDynamicObject(data.ObjectType) : null;
    public ActorAnimalVisual? AnimalVisual => ActorVisual as ActorAnimalVisual;

    /// <summary>Where its record says it is: as of the last save, or of its making.</summary>
    public override Vector3 WorldPosition => DataDynamic?.currentPosition ?? default;

    /// <summary>Under it now.</summary>
    public override Cell TilePosition => CellConverter.WorldToCell(TransformPosition);

    public override ActorConfig? GetConfig() => Config;

    public Vector3 TileToWorldPos(Cell cell) => CellConverter.CellToWorld(cell);

    public void ShiftToPos(Vector3 pos) => ShiftTo(pos);

    public override void Configurate(ActorItemData data)
    {
        base.Configurate(data);
        UpdatePathMoving();
        EventObserversDisposer.BindGameEventObserver<SavePrepareEvent>(this, SaveActorData);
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
