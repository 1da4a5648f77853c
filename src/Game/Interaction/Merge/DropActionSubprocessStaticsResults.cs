/*
 * Gives each static result of a merge a tile or a bubble. Process copies the results into one
 * working list: SpawnStaticMergeResults removes what it takes for a tile, and
 * TryPlaceOtherToBubbles wraps what is left, so the two must run in this order on the same list.
 * Along the way a big bubble may be offered, experience given, leaps started and water poured.
 * Merges of five, ten and so on can also raise bonus events.
 */
namespace Qel.Vo;

/// <summary>Puts the results of a merge onto the nearest free tiles. Results without room there go into bubbles.</summary>
public sealed class DropActionSubprocessStaticsResults(DropActionMergeStatic _dropAction, IPlaygroundLayersContainer _core, ScreenPointConverter? _screen) : DropActionSubprocess
{
    public const float RadiusSpawnBigBubble = 5;
    public const int BonusMergeCount = 5;
    const float SecondsBeforeExperience = 1, SizeAtFirst = .6f;

    /// <summary>
    /// Set by Process. LeapOut tolerates null here, but TryPlaceOtherToBubbles needs the value when
    /// results are left over, so Process has to run first.
    /// </summary>
    DragAndDropProcess? _dropProcess;

    Vector3 Centre => _dropAction.WorldPosition;

    public static List<ActorStaticType> FindAllStatics(IEnumerable<Enum> items) => [.. items.OfType<ActorStaticType>()];

    public override IEnumerator<Wait> Process(DragAndDropProcess dropProcess)
    {
        _dropProcess = dropProcess;
        var left = FindAllStatics(_dropAction.MergeResults);
        yield return Wait.For(SpawnStaticMergeResults(left));
        yield return Wait.For(TryPlaceOtherToBubbles(left));
    }

    /// <summary>Places the results, and removes the placed ones from the list.</summary>
    public IEnumerator<Wait> SpawnStaticMergeResults(List<ActorStaticType> staticActorsResults)
    {
        if (staticActorsResults.Count == 0) yield break;
        // Remove takes out one Big_bubble and tells whether there was one. It has to be gone
        // before the dynamics subprocess compares its own count with this list. OfferBigBubble
        // then fills the bubble from the first remaining result.
        if (_dropAction.MergeResults.Remove(ActorDynamicType.Big_bubble)) OfferBigBubble();
        var free = _core.GroundLayer.GetNearestFreeAliveTiles(_dropAction.TilePosition).ConvertAll(tile => tile.position);
        var (count, placed, next) = (0, 0, 0);
        // The index next counts the types passed over for lack of room, which stay at the front of
        // the list. With [A, B, C] and no room for A, next becomes 1; B is placed and removed, and
        // index 1 is then C.
        while (next < staticActorsResults.Count && free.Count > 0)
        {
            var type = staticActorsResults[next];
            if (!_core.GroundLayer.TryGetActorSpawnPos(type, free, out var cell))
            {
                next++;
                continue;
            }
            staticActorsResults.RemoveAt(next);
            var spawned = _core.ActorsLayer.SpawnNewStaticActor(type, cell, _dropAction.ChainReaction ? SpawnCause.Chain : SpawnCause.Merge);
            // Counts the types taken from the list even when nothing was spawned, while placed
            // counts only actors that exist and so sets how often water is poured.
            count++;
            if (spawned == null) continue;
            GiveExperience(spawned);
            if (count > 1 && _dropAction.ChainReaction) _dropAction.ShowComboText(_core.ActorsLayer.CellConverter.CellToWorld(cell));
            LeapOut(spawned);
            placed++;
            if (_dropAction.Resources.Count % BonusMergeCount == 0) CheerBonus(spawned, count);
        }
        new OnMergeAnyActorsEvent().Invoke();
        yield return Wait.Seconds(Actor.ShiftTime);
        // Water comes after the results have landed, so that its drops do not hide them.
        for (var i = 0; i < placed; i++) TrySpawnWater(ActorConfigStorage.Instance.GetStaticObject(_dropAction.StaticMergedType), _dropAction.TilePosition);
    }

    public IEnumerator<Wait> TryPlaceOtherToBubbles(List<ActorStaticType> staticActorsResults)
    {
        if (staticActorsResults.Count == 0) yield break;
        var bubbles = staticActorsResults.ConvertAll(type => _core.ActorsLayer.SpawnNewBubbleWithItem(Centre, type));
        yield return Wait.For(new DropActionSpawnDynamics([.. bubbles.OfType<ActorDynamic>()]).Process(_dropProcess!));
    }

    /// <summary>Pours water when the merged type has a drop row for it, as plants and rocks have.</summary>
    public void TrySpawnWater(StaticActorConfig? curPlantConfig, Cell tilePosition)
    {
        // The drop's Value is the number of Heal calls, and Activation_1 of its dropped type is
        // the power of each, or 0 when that type has no row. The caller repeats this for each
        // placed result: two placed and a Value of 3 make six calls.
        if (curPlantConfig == null || DropConfigStorage.Instance.GetDrop(GlobalEnums.EventType.merge_static_object, curPlantConfig.ID_Object) is not { } drop) return;
        var power = ActorConfigStorage.Instance.GetStaticObject(drop.StaticDrop)?.Activation_1 ?? 0;
        for (var i = 0; i < drop.Value; i++) _dropAction.WaterHealController.Heal(power, tilePosition);
    }

    void OfferBigBubble()
    {
        var place = Centre + new Vector3(Chance.InDisc() * RadiusSpawnBigBubble, 0);
        var data = ActorDataCreator.GenerateDynamicItemData(ActorDynamicType.Big_bubble, place);
        if (data is BigBubbleItemData bubble) bubble.AddToSpawn(_dropAction.MergeResults[0]);
        _core.ActorsLayer.AddItemToGame(data, SpawnCause.Undefined)?.GetActorComponent<OnTapBigBubble>()?.Launch();
    }

    void GiveExperience(ActorStatic spawned)
    {
        if (!GameLevelManager.IsCamp() || spawned.GetConfig() is not StaticActorConfig { ExperienceMergeCamp: > 0 and var amount } || _screen == null) return;
        PlayerProfile.Instance.ExperienceModel.AddExperienceAnimated(amount, _screen.WorldToScreen(spawned.TransformPosition), false)?.Delay(SecondsBeforeExperience);
    }

    // The first result appears where the things met. The others leap to their tiles, which stay locked until they land.
    void LeapOut(ActorStatic spawned)
    {
        spawned.GetActorComponent<FountainAnimation>()?.prevActor = _dropAction.StaticMergedType;
        spawned.IsOnSpawnLock = true;
        spawned.Object.Scale = new(SizeAtFirst);
        (_dropProcess as DragAndDropProcessStatic)?.AddChainReaction(spawned);
        if (spawned.TilePosition == _dropAction.TilePosition)
        {
            Land(spawned);
            return;
        }
        // The callback keeps this lock until the landing; without a tile it is null and there is
        // nothing to release.
        var held = _core.GroundLayer.GetTileData(spawned.TilePosition)?.Locker.AddLock(new TileGameplayLock());
        spawned.LeapOut(Centre, () =>
        {
            held?.TryRemoveLocker();
            Land(spawned);
        });
    }

    static void Land(ActorStatic spawned)
    {
        BaseScaleAnimationComponent? bounce = spawned.StaticData!.ObjectType == ActorStaticType.Fountain_unblocked
            ? spawned.GetActorComponent<FountainMergeScaleAnimation>() : spawned.GetActorComponent<ActorSpawnScaleAnimation>();
        bounce?.RunAnimation();
        spawned.GetActorComponent<ActorSpriteByTile>()?.UpdateGraphics();
    }

    void CheerBonus(ActorStatic spawned, int count)
    {
        if (count >= 2 && spawned.StaticData!.ObjectType != _dropAction.StaticMergedType)
        {
            new OnMergeAnyActorsEvent().Invoke();
            new OnSpawnBonusActor(spawned.WorldPosition).Invoke();
        }
        // Each second result raises one event, which makes one per five merged things: ten give
        // four results when no modifier acts, with events at counts 2 and 4.
        if (count % 2 == 0) new OnMerge5ActorsEvent(spawned.WorldPosition, _dropAction.StaticMergedType).Invoke();
    }
}
