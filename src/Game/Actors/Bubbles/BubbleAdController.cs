namespace Qel.Vo;

/// <summary>Gives the rewards for video ads in the camp's bubbles.</summary>
public sealed class BubbleAdController : IDisposable
{
    const AdViewType BubbleAdType = AdViewType.CampBubble;

    readonly DropConfig _dropConfig = AdViewTypeHelper.GetReward(AdModel.AdCampBubbleDropId);

    [Inject] internal IPlaygroundLayersContainer _layers = null!;
    [Inject] internal CameraBehaviour? _camera;

    public BubbleAdController()
    {
        this.On<AdWathedEvent>(_ => TryCleanupAdBubbles());
        this.On<ActorSpawnEvent>(OnActorSpawned);
    }

    /// <summary>The resource that is given for a video.</summary>
    public ResourceType Reward => _dropConfig.ResourceDrop;

    public void OnAdCompleted(OnTapAds bubble)
    {
        AddReward(bubble);
        // Because the reward raises this event too, two other bubbles go when no more videos can be watched.
        new AdWathedEvent().Invoke();
    }

    /// <summary>Works even when the bubble has disappeared in the meantime.</summary>
    public void AddReward(OnTapAds bubble)
    {
        var (resource, amount) = (_dropConfig.ResourceDrop, _dropConfig.Value);
        new AnalyticEarnVirtualCurrency(resource, GlobalEnums.EarnSource.ads_bubbles, amount, "").Invoke();
        PlayerProfile.Instance.ResourcesModel.AddResource(new(resource, amount));
        if (bubble.IsAlive() && _camera != null && AnimationBuilder.Instance is { } flights)
            flights.NewAnimationSequence().Append(flights.AnimateResource(new(resource, _camera.Camera.ToScreen(bubble.Target.TransformPosition))));
        PlayerProfile.Instance.AdModel.WatchAd(BubbleAdType);
        bubble.DestroyActor(0);
        new AdWathedEvent().Invoke();
        AdController.TryChangeCacheVideoState();
    }

    /// <summary>Removes one bubble when no more videos can be watched.</summary>
    public void TryCleanupAdBubbles()
    {
        if (PlayerProfile.Instance.AdModel.CanShowAd(BubbleAdType)) return;
        _layers.ActorsLayer.DestroyActor(_layers.ActorsLayer.DynamicActors.Find(actor => actor.DataDynamic?.ObjectType == ActorDynamicType.Ad_bubble), 0);
    }

    public static void OnActorSpawned(ActorSpawnEvent e)
    {
        if (e.Actor is ActorDynamic { DataDynamic.ObjectType: ActorDynamicType.Ad_bubble }) AdController.InvokeAdAnalyticEvent(BubbleAdType);
    }

    public void Dispose() => EventObserversDisposer.ClearEventObservers(this);
}
