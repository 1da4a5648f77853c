namespace Qel.Vo.AI.AnimalBehaviour;

/// <summary>Hops and hammers at a house until it stands.</summary>
public sealed class BuildingConstruction(ActorAnimal animal, float jumpAmplitude, string actionId) : BaseDynamicActorBehaviour(animal, actionId)
{
    Routine? _checkingForConstructionActor;

    public ActorConstruction? CachedActorConstruction { get; private set; }

    public override void Stop()
    {
        Log.Info($"Stop Building {_dynamicActor.Name}");
        var left = CachedActorConstruction;
        ResetBuilding();
        if (left.IsAlive()) left.OnAnimalLeftProcess(AnimalAi);
        base.Stop();
    }

    public override void Reset(bool keepActionAlive)
    {
        if (CachedActorConstruction != null) Stop();
        base.Reset(keepActionAlive);
    }

    public override void Dispose()
    {
        if (CachedActorConstruction != null) CachedActorConstruction.ActionFinished -= OnCompleted;
        _checkingForConstructionActor?.Stop();
        base.Dispose();
    }

    protected override void Execute()
    {
        if (FindSite() is not { } site || !_dynamicActor.DataAnimal!.TrySubtractEnergy(1) || site.IsDragged)
        {
            Stop();
            return;
        }
        CachedActorConstruction = site;
        LookAt(site);
        _checkingForConstructionActor = _dynamicActor.Run(WatchSite(site));
        Gait.Play("build", loop: true);
        CurrentAction = Gait.HopInTime("build", jumpAmplitude).Id(_actionId);
        site.ActionFinished += OnCompleted;
        site.OnAnimalJoinProcess(AnimalAi);
    }

    protected override void OnCompleted()
    {
        ResetBuilding();
        AudioManager.Instance?.AudioSoundModule.PlayEffect(GlobalEnums.OneShotSoundType.BuildingCompletion, false);
        Gait.Play("happy");
        base.OnCompleted();
    }

    ActorConstruction? FindSite() =>
        _dynamicActor.TargetTile is { } tile && _dynamicActor.ActorsLayer.GetStaticActorAt(tile.position) is ActorConstruction site && site.IsAlive() ? site : null;

    IEnumerator<Wait> WatchSite(ActorConstruction site)
    {
        while (FindSite() == site && !site.IsDragged) yield return Wait.Frame;
        Stop();
    }

    void ResetBuilding()
    {
        if (CachedActorConstruction == null) return;
        CachedActorConstruction.ActionFinished -= OnCompleted;
        CachedActorConstruction = null;
        _checkingForConstructionActor?.Stop();
        CurrentAction?.Kill();
        Gait.Rest();
    }
}
