namespace Qel.Vo;

/// <summary>Base of the handlers for a touch on an actor.</summary>
public abstract class BaseActorInputHandler : BaseInputHandler
{
    Vector3 _grip;

    public Actor? CurrentActor { get; protected set; }

    /// <summary>The cell over which the actor is held.</summary>
    public Cell LastCellPos { get; protected set; }

    public void SetActor(Actor curActor)
    {
        CurrentActor = curActor;
        DropProcess.Configurate(curActor);
    }

    public override bool IsSameCurrentActor(Actor? actor) => CurrentActor.IsAlive() && CurrentActor == actor;

    /// <summary>Keeps the distance between pointer and actor, so that the actor does not jump when it is picked up.</summary>
    protected void Grip(Vector3 worldPosition)
    {
        _grip = (CurrentActor!.TransformPosition - worldPosition) with { Z = 0 };
        LastCellPos = CellConverter.WorldToCell(CurrentActor.TransformPosition);
    }

    protected Vector3 PlaceFor(Vector3 worldPosition) => worldPosition + _grip;

    protected void Carry(Vector3 place)
    {
        var cell = CellConverter.WorldToCell(place);
        CurrentActor!.TransformPosition = place;
        new OnDragActor().SetValues(cell, CurrentActor, Core.GroundLayer.IsGameTile(cell)).Invoke();
        LastCellPos = cell;
    }
}
