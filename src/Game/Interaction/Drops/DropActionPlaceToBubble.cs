namespace Qel.Vo;

/// <summary>Puts a thing that stands in the way into a bubble when it fits on no free land.</summary>
public sealed class DropActionPlaceToBubble : DropAction
{
    public ActorStatic? CurActor { get; private set; }

    public override bool IsValid => CurActor.IsAlive();

    public DropActionPlaceToBubble Configurate(ActorStatic curActor)
    {
        CurActor = curActor;
        return this;
    }

    public override void PreLaunch()
    {
        if (CurActor.IsAlive()) CurActor.Take();
    }

    public override IEnumerator<Wait> Launch(IPlaygroundLayersContainer core, DragAndDropProcess dropProcess)
    {
        if (!CurActor.IsAlive()) yield break;
        var (data, place) = (CurActor.StaticData!, CurActor.WorldPosition);
        core.ActorsLayer.DestroyActor(CurActor, 0);
        core.ActorsLayer.SpawnNewBubbleWithDrop(place, data);
        yield return Wait.Frame;
    }

    public override bool IsContainActor(Actor actor) => CurActor.IsAlive() && CurActor == actor;
}
