namespace Qel.Vo;

/// <summary>Creates the actor for a data record.</summary>
public sealed class ActorFactory(CustomActorFactory maker)
{
    public Actor? Create(ActorItemData data, SceneObject parent, Vector3 position) => maker.Create(data, parent, position);
}
