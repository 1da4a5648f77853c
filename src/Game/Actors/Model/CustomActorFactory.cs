namespace Qel.Vo;

/// <summary>Creates actors from the templates of the catalogue. The scene injects their services.</summary>
public sealed class CustomActorFactory
{
    public Actor? Create(ActorItemData actorItemData, SceneObject spawnParent, Vector3 spawnPos)
    {
        ArgumentNullException.ThrowIfNull(actorItemData);
        if (ActorsStorage.Instance.GetStorageData(actorItemData.CurType)?.IngameTemplate is not { } template)
        {
            Log.Error($"There is no picture for {actorItemData}: name one in content/objects.tsv");
            return null;
        }
        var actor = template();
        actor.Object.Name = actorItemData.CurType.ToString();
        actor.Object.Position = spawnPos;
        WearDaylight(actor, Daylight.MaterialOf(ActorsStorage.Instance.GetStorageData(actorItemData.CurType)?.GetIcon()));
        spawnParent.Add(actor);
        return actor;
    }

    // Applies the daylight to pictures only, so that the interface over things stays bright at night.
    static void WearDaylight(Actor actor, Material light)
    {
        foreach (var look in actor.Object.All<Drawn>()) if (look is Engine.Figure or Engine.Puppet && ReferenceEquals(look.Material, Material.Common)) look.Material = light;
    }
}
