namespace Qel.Vo;

/// <summary>Copies what the catalogue has for the type. The scene gives the copy's parts what they need.</summary>
public sealed class CustomActorFactory
{
    public Actor? Create(ActorItemData actorItemData, SceneObject spawnParent, Vector3 spawnPos)
    {
        ArgumentNullException.ThrowIfNull(actorItemData);
        if (ActorsStorage.Instance.GetStorageData(actorItemData.CurType)?.IngameTemplate is not { } template)
        {
            Log.Error($"There is no picture for {actorItemData}: name one in content/art/pictures");
            return null;
        }
        var actor = template();
        actor.Object.Name = actorItemData.CurType.ToString();
        actor.Object.Position = spawnPos;
        WearDaylight(actor, Daylight.MaterialOf(ActorsStorage.Instance.GetStorageData(actorItemData.CurType)?.GetIcon()));
        spawnParent.Add(actor);
        return actor;
    }

    // Interface over things stays bright at night.
    static void WearDaylight(Actor actor, Material light)
    {
        foreach (var look in actor.Object.All<Drawn>()) if (look is Engine.Figure or Engine.Puppet && ReferenceEquals(look.Material, Material.Common)) look.Material = light;
    }
}
