using Qel.Vo.Components;

namespace Qel.Vo;

/// <summary>Takes up all that lies about for the purse when a level is won.</summary>
public static class LevelAutoCollector
{
    public static void Collect(IPlaygroundLayersContainer layersContainer)
    {
        var things = layersContainer.ActorsLayer.StaticActors.FindAll(IsToCollect);
        for (var i = things.Count - 1; i >= 0; i--)
            if (things[i].GetActorComponent<OnTapResource>() is { } tap && !PlayerProfile.Instance.ResourcesModel.IsStorageFull(tap.ResourceType)) tap.Launch();

        static bool IsToCollect(ActorStatic thing) =>
            thing.StaticData is { } data && ActorsHelpers.IsResource((int)data.ObjectType) && thing.GroundLayer.IsAvailableToAction(thing.CurrentTileData);
    }
}
