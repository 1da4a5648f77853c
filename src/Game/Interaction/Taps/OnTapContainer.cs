namespace Qel.Vo;

/// <summary>Base of the bubbles that hold things and let them out while there is room.</summary>
public abstract class OnTapContainer : OnTapAction
{
    [Inject] internal VFXPool? _vfxPool;
    bool _isCrowded;

    protected DynamicBubbleItemData Bubble => (DynamicBubbleItemData)Target.Data!;

    public override int Ammo() => Bubble.Actors.Count;

    /// <summary>Places one thing on a free cell and takes that cell out of the set. False leaves the thing in the bubble.</summary>
    protected abstract bool TryPlace(StaticItemData item, HashSet<Cell> free);

    protected bool TryFindRoom(StaticItemData item, HashSet<Cell> free, out Cell cell)
    {
        if (GroundLayer.TryFindTilePosForActor(item.ObjectType, free, out cell)) return true;
        _isCrowded = true;
        new ActorStaticSpawnFailEvent().Invoke();
        return false;
    }

    /// <summary>Lets the things out, the last one first. True when the bubble is empty.</summary>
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
