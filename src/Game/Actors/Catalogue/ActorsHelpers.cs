namespace Qel.Vo;

/// <summary>Helpers for names, descriptions and kinds of actor types.</summary>
public static class ActorsHelpers
{
    public static string GetChainTranslateKey(int chainId) => $"[chain_name_{chainId}]";

    public static string GetLocalizedName(Enum objectType) => Translate(objectType switch
    {
        ActorStaticType type => type.GetObjectName(),
        ActorDynamicType type => type.GetObjectName(),
        _ => "",
    });

    /// <summary>The actor's own name if it has one, otherwise that of its type.</summary>
    public static string GetLocalizedName(ActorItemData data) => data is IActorContainerInfo { Name: { Length: > 0 } own } ? Translate(own) : GetLocalizedName(data.CurType);

    /// <summary>Empty for birds and bugs.</summary>
    public static string GetLocalizedDescription(Enum objectType) => objectType switch
    {
        ActorStaticType type => LocalizationManager.Instance.Translate(type.GetObjectDescription(), type.GetMoreInfo()),
        ActorDynamicType type => Translate(type.GetObjectDescription()),
        _ => "",
    };

    public static string GetLocalizedDynamicName(int type) => Translate($"[dynamic_object_id_{type}]");

    /// <summary>Empty for types with a single level, such as chests, nests and stars.</summary>
    public static string GetActorLevelString(Enum actorType, bool isFullLabel) =>
        RowOf(actorType) is { Level: > 0 and var level } row && (level > 1 || row.Merge_chain_id != 0) ? LocalizationManager.Instance.Translate(isFullLabel ? "[level]" : "[label_lvl]", level) : "";

    public static bool IsLevelZero(Enum actorType) => RowOf(actorType) is { Level: 0 };

    public static bool IsEgg(Enum actorType) => RowOf(actorType) is { Level: 0 } row && ActorConfigStorage.Instance.IsBirdChain(row);

    public static bool IsNest(Enum? actorType) => RowOf(actorType) is StaticActorConfig { Subtype: StaticActorConfig.StaticActorSubtype.Nest };

    public static bool IsResource(int actorType) =>
        ActorConfigStorage.Instance.GetStaticObject((ActorStaticType)actorType) is { Subtype: StaticActorConfig.StaticActorSubtype.Resources };

    public static bool IsTopLevelOnMerge(ActorConfig actorConfig) =>
        actorConfig.Merge_chain_id != 0 && ActorConfigStorage.Instance.GetItemsChain(actorConfig.Merge_chain_id)?.Exists(row => row.Level > actorConfig.Level) != true;

    public static void AnimateScaleAppear(Actor actor, float duration)
    {
        actor.Object.Scale = Vector3.Zero;
        actor.ScaleTo(1, duration);
    }

    static ActorConfig? RowOf(Enum? type) => ActorConfigStorage.Instance.GetActorConfig(type);

    static string Translate(string key) => LocalizationManager.Instance.Translate(key);
}
