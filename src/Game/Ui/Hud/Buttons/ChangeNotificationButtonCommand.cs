namespace Qel.Vo;

/// <summary>Shows on a button how many types of birds and eggs could be merged.</summary>
public sealed class ChangeNotificationButtonCommand : Component, ILateFrame
{
    internal NotificationCounter _notification = null!;

    [Inject] internal IPlaygroundLayersContainer _layersContainer = null!;
    bool _isChanged;

    // Counts once at the end of a frame, since loading or healing adds many things at once.
    void ILateFrame.OnLateFrame()
    {
        if (!_isChanged) return;
        _isChanged = false;
        _notification.SetValue(CountBirdChainAvailableActors());
    }

    protected override void OnCreated()
    {
        _notification.SetValue(0);
        this.On<LevelBecamePlayableEvent>(_ =>
        {
            _isChanged = true;
            this.On<ActorSpawnEvent>(_ => _isChanged = true);
            this.On<ActorDeleteEvent>(_ => _isChanged = true);
            this.On<OnHealEvent>(e => _isChanged |= e.IsFullHeal);
        });
    }

    int CountBirdChainAvailableActors()
    {
        var (field, counts) = (_layersContainer.ActorsLayer, new Dictionary<Enum, int>());
        foreach (var egg in field.StaticActors) if (CanEvolve(egg) && _layersContainer.GroundLayer.IsAvailableToAction(egg.TilePosition)) Count(egg);
        foreach (var bird in field.DynamicActors) if (CanEvolve(bird)) Count(bird);
        return counts.Values.Count(count => count >= YourPetsWindowConstants.NumberReadyMerge);

        static bool CanEvolve(Actor actor) => actor.GetConfig() is { IsHaveEvolve: true } row && ActorConfigStorage.Instance.IsBirdChain(row);

        void Count(Actor actor) => counts[actor.Data!.CurType] = counts.GetValueOrDefault(actor.Data.CurType) + 1;
    }
}
