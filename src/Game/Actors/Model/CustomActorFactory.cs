namespace Qel.Vo;

/// <summary>Copies what the catalogue has for the type. The scene gives the copy's parts what they need.</summary>
public sealed class CustomActorFactory
{
    public Actor? Create(ActorItemData actorItemData, SceneObject spawnParent, Vector3 spawnPos)
    {
        ArgumentNullException.ThrowIfNull(actorItemData);
        if (ActorsStorage.Instance.GetStorageData(actorItemData.CurType)?.IngameTemplate is not { } template)
        {
            Log.Error($"There is no template for {actorItemData}");
            return null;
        }
        var actor = template();
        actor.Object.Name = actorItemData.CurType.ToString();
        actor.Object.Position = spawnPos;
        spawnParent.Add(actor);
        return actor;
    }
}
