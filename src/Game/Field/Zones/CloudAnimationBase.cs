namespace Qel.Vo;

/// <summary>Base of the animations for one cloud when its zone changes.</summary>
public abstract class CloudAnimationBase : Component
{
    public CloudSceneObject CloudSceneObject { get; set; } = null!;

    public virtual void Configurate(CloudSceneObject cloud) => CloudSceneObject = cloud;

    public abstract void StartAnimation(object? animArg, bool isInstant);
}
