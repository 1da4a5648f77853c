namespace Qel.Vo;

public partial class ActorStatic : Actor
{
    public StaticItemData? StaticData => Data as StaticItemData;
    public TileData? CurrentTileData => default;

    public override ActorConfig? GetConfig() => StaticData is { } data ? ActorConfigStorage.Instance.GetStaticObject(data.ObjectType) : null;
}
