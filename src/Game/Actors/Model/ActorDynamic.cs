namespace Qel.Vo;

public partial class ActorDynamic : Actor
{
    public DynamicItemData? DataDynamic => Data as DynamicItemData;

    public override ActorConfig? GetConfig() => DataDynamic is { } data ? ActorConfigStorage.Instance.GetDynamicObject(data.ObjectType) : null;
}
