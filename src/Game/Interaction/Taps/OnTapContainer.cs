namespace Qel.Vo;

/// <summary>A bubble that lets out what it holds, as far as there is room.</summary>
public abstract class OnTapContainer : OnTapAction
{
    [Inject] internal VFXPool? _vfxPool;
    bool _isCrowded;

    protected DynamicBubbleItemData Bubble => (DynamicBubbleItemData)Target.Data!;

    public override int Ammo() => Bubble.Actors.Count;

    /// <summary>Finds its place in the set and takes it; false leaves the thing where it is.</summary>
    protected abstract bool TryPlace(StaticItemData item, HashSet<Cell> free);

    protected bool TryFindRoom(StaticItemData item, HashSet<Cell> free, out Cell cell)
    {
        if (GroundLayer.TryFindTilePosForActor(item.ObjectType, free, out cell)) return true;
        _isCrowded = true;
        new ActorStaticSpawnFailEvent().Invoke();
        return false;
    }

    /// <summary>The last in goes out first. True when it is empty.</summary>
    protected bool Release()
    {
        _isCrowded = false;
        var (items, from) = (Bubble.Actors, Target.TransformPosition);
        foreach (var item in items.OfType<DynamicItemData>().Reverse().ToList())
        {
            item.currentPosition = from;
            items.Remove(item);
            Core.ActorsLayer.AddItemToGame(item, SpawnCause.Undefined);
        }
        HashSet<Cell> free = [.. NearestTiles().Select(tile => tile.position)];
        foreach (var item in items.OfType<StaticItemData>().Reverse().ToList())
        {
            if (DragAndDropBuffer.HaveOtherDrop(Target) || !TryPlace(item, free)) continue;
            items.Remove(item);
            (Core.ActorsLayer.AddItemToGame(item, SpawnCause.Undefined) as ActorStatic)?.LeapOut(from);
        }
        PlayAudioEffect(0);
        _vfxPool?.SpawnVFX(VFXType.BubblePop, from);
        if (items.Count == 0) return true;
        if (Target.ActorVisual is BubbleVisual visual) visual.UpdateDrop();
        if (_isCrowded) Hint("[hint_need_more_space]");
        return false;
    }
}
