namespace Qel.Vo;

/// <summary>A thing on the field.</summary>
public abstract partial class Actor : Component
{
    public ActorItemData? Data { get; protected set; }

    public abstract ActorConfig? GetConfig();
}
