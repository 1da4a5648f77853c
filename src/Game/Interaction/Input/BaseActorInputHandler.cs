namespace Qel.Vo;

/// <summary>A touch on an actor.</summary>
public abstract class BaseActorInputHandler : BaseInputHandler
{
    Vector3 _grip;

    public Actor? CurrentActor { get; protected set; }

    /// <summary>The cell over which it is held.</summary>
    public Cell LastCellPos { get; protected set; }

    public void SetActor(Actor curActor)
    {
        CurrentActor = curActor;
        DropProcess.Configurate(curActor);
    }

    public override bool IsSameCurrentActor(Actor? actor) => CurrentActor.IsAlive() && CurrentActor == actor;

    /// <summary>It hangs from the point where it was taken, so that it does not jump.</summary>
    protected void Grip(Vector3 worldPosition)
    {
        _grip = (CurrentActor!.TransformPosition - worldPosition) with { Z = 0 };
        LastCellPos = CellConverter.WorldToCell(CurrentActor.TransformPosition);
    }

    protected Vector3 PlaceFor(Vector3 worldPosition) => worldPosition + _grip;

    /// <summary>Carries it there.</summary>
    protected void Carry(Vector3 place)
    {
        var cell = CellConverter.WorldToCell(place);
        CurrentActor!.TransformPosition = place;
        new OnDragActor().SetValues(cell, CurrentActor, Core.GroundLayer.IsGameTile(cell)).Invoke();
        LastCellPos = cell;
    }
}
