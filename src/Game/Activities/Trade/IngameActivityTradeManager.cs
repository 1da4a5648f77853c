namespace Qel.Vo;

/// <summary>Hands things of the camp over to a trip. Each wanted thing gets a button above it; the last thing starts the trip.</summary>
public sealed class IngameActivityTradeManager : IDisposable
{
    const float SecondsBeforeTheTrip = 1;

    [Inject] internal IPlaygroundLayersContainer _core = null!;
    [Inject] internal FieldHudContainer _fieldHudContainer = null!;
    [Inject] internal SaveListenerBase _saveListener = null!;
    [Inject] internal TutorialManager _tutorialManager = null!;
    [Inject] internal IngameActivityManager _ingameActivityManager = null!;
    readonly Dictionary<Actor, IngameActivityTradePopup> _popups = [];
    bool _isPlayable;

    public IngameActivityTradeManager()
    {
        this.On<LevelBecamePlayableEvent>(_ =>
        {
            _isPlayable = true;
            UpdatePopupState();
        });
        this.On<IngameActivityUpdateEvent>(_ => UpdatePopupState());
        this.On<ActorSpawnEvent>(e => OnChanged(e.Actor));
        this.On<OnHealEvent>(e => OnChanged(_core.ActorsLayer.GetStaticActorAt(e.TileData.position)));
        this.On<ActorDeleteEvent>(e => RemoveTarget(e.Actor));
    }

    static IngameActivityItem? Trip => PlayerProfile.Instance.IngameActivityModel.CurrentIngameActivity;
    static IEnumerable<IngameActivityTradeItem> Wishes => Trip?.TradeItems.Where(item => !item.IsTradeDone) ?? [];

    /// <summary>Whether the trip still needs this kind of thing.</summary>
    public static bool IsWanted(Actor? actor) => FindWish(actor) != null;

    public void Dispose() => EventObserversDisposer.ClearEventObservers(this);

    /// <summary>Hands over as many things as the trip needs. False when none was there.</summary>
    public bool GiveItems()
    {
        var given = Wishes.SelectMany(item => GetReadyActors(item).Take(item.NededCount - item.Progress).Select(actor => (item, actor))).ToArray();
        foreach (var (item, actor) in given) Give(item, actor);
        if (given.Length > 0) OnGiven(Trip!);
        return given.Length > 0;
    }

    /// <summary>A cheat: completes the trade without using up things.</summary>
    internal void Complete()
    {
        if (Trip is not { } trip || trip.IsTradeDone()) return;
        foreach (var item in trip.TradeItems) item.Progress = item.NededCount;
        OnGiven(trip);
    }

    void OnChanged(Actor? actor)
    {
        if (IsWanted(actor)) UpdatePopupState();
    }

    static IngameActivityTradeItem? FindWish(Actor? actor) => Wishes.FirstOrDefault(item => actor?.Data?.IsCurType(item.ActorType.CurType!) == true);

    // Leaves out things that a drag or a merge is using.
    IEnumerable<Actor> GetReadyActors(IngameActivityTradeItem item) =>
        _core.ActorsLayer.GetAvailableToTradeActors(item.ActorType.CurType!).Where(actor => !DragAndDropBuffer.IsActorInActions(actor));

    void UpdatePopupState()
    {
        if (!_isPlayable) return;
        var wanted = Wishes.SelectMany(item => _core.ActorsLayer.GetAvailableToTradeActors(item.ActorType.CurType!)).ToHashSet();
        foreach (var actor in _popups.Keys.Where(actor => !wanted.Contains(actor)).ToArray()) RemoveTarget(actor);
        foreach (var actor in wanted.Where(actor => !_popups.ContainsKey(actor))) RegisterTarget(actor);
    }

    void RegisterTarget(Actor actor)
    {
        var popup = _popups[actor] = _fieldHudContainer.GetHudWidget<IngameActivityTradePopup>();
        popup.Configurate(actor);
        popup.Setup(Trip!.ActivityType.GetPictures().Vehicle, () => GiveOne(actor));
    }

    void RemoveTarget(Actor actor)
    {
        if (_popups.Remove(actor, out var popup)) _fieldHudContainer.BackToPool(popup);
    }

    void GiveOne(Actor actor)
    {
        if (FindWish(actor) is not { } item || _saveListener.IsDisabled) return;
        var vehicle = Scene.All<IngameActivityButton>().First(button => button.IngameActivityType == Trip!.ActivityType);
        TradingItem.SeeOff(actor, vehicle.Object.WorldPosition);
        GlobalEnums.OneShotSoundType.LevelRewardFly.Play();
        Give(item, actor);
        OnGiven(Trip!);
    }

    void Give(IngameActivityTradeItem item, Actor actor)
    {
        item.Progress++;
        _core.ActorsLayer.DestroyActor(actor, 0);
        new IngameActivityTradeItemsChangeEvent().Invoke();
    }

    void OnGiven(IngameActivityItem trip)
    {
        UpdatePopupState();
        if (trip.IsTradeDone())
        {
            trip.StartActivity();
            Depart(trip).Forget();
        }
        else if (trip.ActivityType == IngameActivityType.Madagascar) _tutorialManager.TeachOnce(ContextTutors.MadagascarActivityFirstTrade);
        _saveListener.StartSaveProcess(true).Forget();
    }

    // Opens the trip after a moment, unless the player has left the scene meanwhile.
    async Task Depart(IngameActivityItem trip)
    {
        await _ingameActivityManager.TryShowTutorialBeforeOpenLevel(trip.ActivityType);
        await Wait.RealSeconds(SecondsBeforeTheTrip);
        if (_saveListener.IsAlive() && !_saveListener.IsDisabled) trip.OpenIngameActivityLevel();
    }
}
