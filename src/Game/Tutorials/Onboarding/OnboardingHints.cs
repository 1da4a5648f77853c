using static Qel.Vo.ActorStaticType;

namespace Qel.Vo;

/// <summary>Arrows in the camp that show a new player what he can do. Hidden while a tutorial runs.</summary>
sealed class OnboardingHints : IDisposable
{
    const string Tap = "[ui_tap_tap_label]", DoubleTap = "[ui_double_tap_label]";
    const int MostWater = 3, SproutsForClover = 3, BrickZone = 4, LastZone = 5;

    // Ordered from the lowest to the highest level.
    static readonly ActorStaticType[] _plants = [Plant_2, Plant_3, Plant_4, Plant_5], _bricks = [Bricks_1, Bricks_2, Bricks_3, Bricks_4, Bricks_5, Bricks_6, Bricks_7, Bricks_8, Bricks_9];

    readonly Dictionary<ActorStatic, HudArrow> _arrows = [];
    readonly List<ActorStatic> _newBricks = [];
    readonly FieldHudContainer _hudContainer;
    readonly IPlaygroundLayersContainer _layers;
    readonly float _patience = GeneralConfigStorage.Instance.GetGeneralParam("onboarding_bird_idle_hint_seconds")?.FloatValue ?? 0;
    float _idleSeconds;
    bool _isMergeShown;

    internal OnboardingHints(FieldHudContainer hudContainer, IPlaygroundLayersContainer layers)
    {
        (_hudContainer, _layers) = (hudContainer, layers);
        this.On<OnHealEvent>(OnHealed);
        this.On<ActorDeleteEvent>(e =>
        {
            // After using one, the player needs no more arrows at bricks.
            if (e.Actor is ActorStatic { StaticData: { } data } && _bricks.Contains(data.ObjectType)) _newBricks.Clear();
        });
        this.On<ActorSpawnEvent>(e =>
        {
            if (_isMergeShown && Plant_2.Equals(e.Actor.Data?.CurType)) Count("merge_plant_1");
        });
    }

    static List<int> Zones => PlayerProfile.Instance.CampModel.OpenedTileGroups;
    bool HasChestWater => _layers.GroundLayer.IsLandAlive(OnboardingMarketPresentation.ChestCell);

    // A tired bird stays for a while before it goes to bed.
    static bool CanSendBird => BaseAnimalController.Instance?.AnimalAiList.Exists(bird => bird.IsFree() && bird.Actor.IsEnoughEnergy) == true;

    public void Dispose()
    {
        EventObserversDisposer.ClearEventObservers(this);
        if (_hudContainer.IsAlive()) Show([]);
        ShowMerge(false);
    }

    internal void Update(float seconds, bool isTaught)
    {
        _idleSeconds = !isTaught && AreBirdsIdle() ? _idleSeconds + seconds : 0;
        Show(isTaught ? [] : [.. Wanted()]);
        ShowMerge(!isTaught && OnboardingController.IsLearned(ContextTutors.OnboardingZone3DeadLand) && !Zones.Contains(3) && !HasChestWater && Things(Plant_1).Count() >= SproutsForClover);
    }

    IEnumerable<ActorStatic> Things(params ActorStaticType[] types) =>
        _layers.ActorsLayer.StaticActors.Where(thing => thing.StaticData is { } data && types.Contains(data.ObjectType) && thing.IsAvailableToAction());

    IEnumerable<(ActorStatic Thing, string Label)> Wanted()
    {
        foreach (var brick in _newBricks) yield return (brick, Tap);
        if (_layers.GroundLayer.IsAllOpenTileIsHealed()) yield break;
        if (!HasChestWater) foreach (var water in Things(water_1, water_2, water_3).Take(MostWater)) yield return (water, Tap);
        if (_idleSeconds > _patience && Things(_plants).MaxBy(plant => Array.IndexOf(_plants, plant.StaticData!.ObjectType)) is { } best) yield return (best, DoubleTap);
        if (!Zones.Contains(3) || Zones.Contains(BrickZone) || !CanSendBird) yield break;
        // The bones lie close to the thorns, where their label would seem to belong to both.
        if (Things(Dry_bush_3).FirstOrDefault() is { } bush) yield return (bush, DoubleTap);
        else foreach (var bones in Things(Bones_pile)) yield return (bones, Tap);
    }

    static bool AreBirdsIdle() => Zones.Contains(2) && !Zones.Contains(LastZone) && CanSendBird && BaseAnimalController.Instance!.AnimalAiList.TrueForAll(bird => bird.IsFree());

    static void Count(string step) => new AnalyticTutoralLevelDone("OnboardingTutorialZone3", step).Invoke();

    void OnHealed(OnHealEvent e)
    {
        if (_isMergeShown && e.IsFullHeal && e.TileData.position == OnboardingMarketPresentation.ChestCell) Count("open_chest");
        if (e.IsFullHeal && e.TileData.TileGroup is BrickZone or LastZone && _layers.ActorsLayer.GetStaticActorAt(e.TileData.position) is { StaticData: { } data } thing && _bricks.Contains(data.ObjectType))
            _newBricks.Add(thing);
    }

    void Show(List<(ActorStatic Thing, string Label)> wanted)
    {
        foreach (var (thing, arrow) in _arrows.ToArray())
        {
            if (wanted.Exists(next => next.Thing == thing) && arrow.Target == thing) continue;
            // An arrow whose thing is gone may already be in use for another thing.
            if (arrow.Target == thing) _hudContainer.BackToPool(arrow);
            _arrows.Remove(thing);
        }
        foreach (var (thing, label) in wanted)
        {
            if (_hudContainer.TargetHaveAnyHud(thing)) continue;
            var arrow = _arrows[thing] = _hudContainer.GetHudWidget<HudArrow>();
            arrow.SetLabel(label);
            arrow.Configurate(thing);
        }
    }

    void ShowMerge(bool isShown)
    {
        if (_isMergeShown == isShown) return;
        _isMergeShown = isShown;
        if (isShown) UIManager.Instance.Show<MergeActorLabelWidget>(new MergeActorLabelWidgetArg(Plant_1, Plant_2, Sum: true));
        else UIManager.Instance.Hide<MergeActorLabelWidget>();
    }
}
