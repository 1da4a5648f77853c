namespace Qel.Vo;

/// <summary>How one cloud changes when its zone does.</summary>
public abstract class CloudAnimationBase : Component
{
    public CloudSceneObject CloudSceneObject { get; set; } = null!;

    public virtual void Configurate(CloudSceneObject cloud) => CloudSceneObject = cloud;

    public abstract void StartAnimation(object? animArg, bool isInstant);
}
