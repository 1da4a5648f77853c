namespace Qel.Vo.AI;

/// <summary>Shows the item that a bird carries, and puts it down.</summary>
public static class AiHelper
{
    // Height of the curve per second of flight, so that longer throws go higher.
    const float Rise = .35f, LeastSeconds = .35f;

    public static bool IsCarrying(AnimalAI animalAi) => animalAi.Actor.DataAnimal?.DraggedActorType?.CurType != null && Shown(animalAi) != null;

    public static void SpawnDraggedItem(AnimalAI animalAi, Enum objType)
    {
        Log.Info($"Collected {objType}");
        animalAi.ItemSpawnTransform.Add(new CarriedItem(objType));
    }

    /// <summary>Drops the item at the bird's own position, as a bird or in a bubble, since neither needs a free tile.</summary>
    public static void DropDraggedInstant(AnimalAI animalAi)
    {
        DestroyObject(Shown(animalAi));
        var (layer, place) = (animalAi.Actor.ActorsLayer, animalAi.Actor.TransformPosition);
        switch (TakeType(animalAi))
        {
            case ActorDynamicType type: layer.SpawnNewDynamicActor(type, place, false, false); break;
            case { } type: layer.SpawnNewBubbleWithItem(place, type); break;
        }
    }

    /// <summary>Puts the item on the nearest free tile without a flight, when the bird is removed from the field.</summary>
    public static void LeaveBehind(AnimalAI animalAi)
    {
        if (!IsCarrying(animalAi)) return;
        var bird = animalAi.Actor;
        if (bird.GroundLayer.GetNearestFreeAliveTile(bird.TilePosition) is { } tile) DropDraggedOnTile(animalAi, tile, 1)?.Complete();
        else DropDraggedInstant(animalAi);
    }

    /// <summary>Throws the item onto a tile. The real thing is created there at once but stays hidden until the picture has landed. Null when nothing is carried, or when the tile is taken and the thing goes into a bubble.</summary>
    public static Engine.Sequence? DropDraggedOnTile(AnimalAI animalAi, TileData tileData, float dropSpeed)
    {
        if (Shown(animalAi) is not { } item) return null;
        if (SpawnObjectOnTile(animalAi, tileData) is not { } thing)
        {
            DestroyObject(item);
            return null;
        }
        var held = tileData.Locker.AddLock(new TileGameplayLock());
        SetTileObjectActive(thing, false);
        item.Object.MoveUnder(thing.ActorsLayer.Object);
        var (from, to) = (item.Object.WorldPosition, animalAi.Actor.TileToWorldPos(tileData.position));
        var seconds = Math.Max(LeastSeconds, Vector3.Distance(from, to) / dropSpeed);
        // The sequence belongs to the flying picture, so that it ends properly even when the bird is removed.
        return new Engine.Sequence(item).Id("DropDraggedOnTile").Append(item.Land(from, to, Rise * seconds, seconds)).OnEnd(() =>
        {
            held.TryRemoveLocker();
            SetTileObjectActive(thing, true);
            DestroyObject(item);
        });
    }

    /// <summary>Creates the carried thing on the tile. The bird carries nothing afterwards.</summary>
    public static Actor? SpawnObjectOnTile(AnimalAI animalAi, TileData tileData)
    {
        var (bird, type) = (animalAi.Actor, TakeType(animalAi));
        Actor? there = type is ActorStaticType thing ? bird.ActorsLayer.SpawnNewStaticActor(thing, tileData.position, SpawnCause.Undefined)
            : type is ActorDynamicType animal ? bird.ActorsLayer.SpawnNewDynamicActor(animal, bird.TileToWorldPos(tileData.position), false, false)
            : null;
        DragAndDropProcess.Instance?.ForceUpdatePotentialActions();
        return there;
    }

    public static void SetTileObjectActive(Actor? item, bool isActive)
    {
        if (!item.IsAlive()) return;
        (item is ActorStatic thing ? thing.VisualRoot : item.ActorVisual!.Object).Active = isActive;
        if (item.Object.FindBelow<Collider>() is { } collider) collider.Enabled = isActive;
        if (!isActive) return;
        if (item.Object.Find<WaterSkeletonAnimator>() is { } water) water.Land();
        else item.Object.Find<ActorSpawnScaleAnimation>()?.RunAnimation();
    }

    public static void DestroyObject(IPart? item)
    {
        if (!item.IsAlive()) return;
        item.Object.Active = false;
        item.Object.Destroy();
    }

    static CarriedItem? Shown(AnimalAI animalAi) => animalAi.ItemSpawnTransform.Children is [var item, ..] ? item.Find<CarriedItem>() : null;

    static Enum? TakeType(AnimalAI animalAi)
    {
        var data = animalAi.Actor.DataAnimal!;
        var type = data.DraggedActorType?.CurType;
        data.DraggedActorType = null;
        return type;
    }
}
