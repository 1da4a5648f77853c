namespace Qel.Vo;

/// <summary>Puts an egg into the empty hatchery over which it is let go. The hatchery is marked while the egg is held there.</summary>
public sealed class DropActionHatch : DropAction
{
    ActorStatic? _egg;
    IncubatorActor? _hatchery;

    public override bool IsValid => _egg.IsAlive() && _hatchery.IsAlive();

    public DropActionHatch Configurate(ActorStatic egg, IncubatorActor hatchery)
    {
        (_egg, _hatchery) = (egg, hatchery);
        Mark(hatchery, ActorSelectionStorage.PossibeCollectVisualState);
        return this;
    }

    public override void PreLaunch()
    {
        if (_egg.IsAlive()) _egg.Take();
    }

    // When the hatchery has been filled in the meantime, the egg stays out and the drop puts it back.
    public override IEnumerator<Wait> Launch(IPlaygroundLayersContainer core, DragAndDropProcess dropProcess)
    {
        if (_egg.IsAlive() && _hatchery.IsAlive() && _hatchery.IsEmpty) _hatchery.SetEgg(_egg);
        yield break;
    }

    public override bool IsContainActor(Actor actor) => _egg.IsAlive() && _egg == actor;

    public override void Clear()
    {
        if (_hatchery.IsAlive()) SelectionController?.RemoveActorSelection(_hatchery);
    }
}
