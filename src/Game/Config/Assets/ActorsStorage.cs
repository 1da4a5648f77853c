using System.Diagnostics.CodeAnalysis;

namespace Qel.Vo;

/// <summary>The catalogue of all field objects: the look of each type, its templates, and the cells it covers.</summary>
[Path("Storage/ActorsStorage")]
public sealed class ActorsStorage : DataAssetSingleton<ActorsStorage>
{
    internal Dictionary<ActorStaticType, ActorStaticFormData> _multicellActorsForm = [];
    internal Dictionary<Biome, Colour> _lockedStaticsColor = [];
    internal Dictionary<ResourceType, Sprite> _extraResouroceIco = [], _guiResourceIco = [];
    internal Dictionary<ActorStaticType, ActorStaticStorageData> _staticActorsReferences = [];
    internal Dictionary<ActorDynamicType, ActorDynamicStorageData> _dynamicActorsReferences = [];
    internal Dictionary<int, ActorConstructionStorageData> _staticConstructionReferences = [];
    internal Dictionary<ResourceType, ActorExtraResourcesStorageData> _actorExtraResourcesReferences = [];
    readonly ActorStaticFormData _singleCellForm = new();

    /// <summary>Texts that cannot be used are blended towards this colour.</summary>
    public Colour GrayColor { get; internal set; } = 0x828282;
    public Material GrayscaleMaterial { get; internal set; } = Material.Grey;
    public Material GoldMaterial { get; internal set; } = Material.Gold;
    public IReadOnlyDictionary<Biome, Colour> LockedStaticsColor => _lockedStaticsColor;

    public ActorStorageData? GetStorageData(Enum? objectType) => objectType switch
    {
        ActorStaticType type => GetStorageData(type),
        ActorDynamicType type => GetStorageData(type),
        _ => null,
    };

    public ActorStaticStorageData? GetStorageData(ActorStaticType objectType) => _staticActorsReferences.GetValueOrDefault(objectType);

    public ActorDynamicStorageData? GetStorageData(ActorDynamicType objectType) => _dynamicActorsReferences.GetValueOrDefault(objectType);

    /// <summary>The building site shared by all types of one merge chain.</summary>
    public ActorConstructionStorageData? GetConstructionStorageData(ActorStaticType objectType) =>
        ActorConfigStorage.Instance.GetStaticObject(objectType) is { } row ? _staticConstructionReferences.GetValueOrDefault(row.Merge_chain_id) : null;

    public ActorExtraResourcesStorageData? GetExtraResourcesStorageData(ResourceType resourceType) => _actorExtraResourcesReferences.GetValueOrDefault(resourceType);

    public bool HaveActorInStorage(Enum? actorType) => GetStorageData(actorType) != null;

    public ActorStaticFormData GetActorForm(ActorStaticType staticObjectType) => _multicellActorsForm.GetValueOrDefault(staticObjectType, _singleCellForm);

    public T? GetActorStorageModifier<T>(ActorStorageData? actorStorageData) where T : class, IActorStorageModifier =>
        actorStorageData?.ActorStorageModifiers.OfType<T>().FirstOrDefault();

    public bool TryGetStorageModifier<T>(Enum? actorType, [NotNullWhen(true)] out T? actorStorageModifier) where T : class, IActorStorageModifier =>
        (actorStorageModifier = GetActorStorageModifier<T>(GetStorageData(actorType))) != null;

    public bool TryGetConstructionStorageModifier<T>(ActorStaticType mergeType, [NotNullWhen(true)] out T? actorStorageModifier) where T : class, IActorStorageModifier =>
        (actorStorageModifier = GetActorStorageModifier<T>(GetConstructionStorageData(mergeType))) != null;

    public bool TryGetExtraResourcesStorageModifier<T>(ResourceType resourceType, [NotNullWhen(true)] out T? actorStorageModifier) where T : class, IActorStorageModifier =>
        (actorStorageModifier = GetActorStorageModifier<T>(GetExtraResourcesStorageData(resourceType))) != null;

    public Sprite GetExtraResourceIco(ResourceType resourceType) => _extraResouroceIco.GetValueOrDefault(resourceType);

    public Sprite GetGuiResourceIco(ResourceType resourceType) => _guiResourceIco.GetValueOrDefault(resourceType);
}
