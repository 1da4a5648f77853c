namespace Qel.Vo.Common.Data;

/// <summary>The player's purse. Every gain and every spending goes through it.</summary>
[Serializable]
public sealed class ResourcesModel : IPlayerModel
{
    int _energyTime;
    int _coin;
    int _stone;
    int _crystal;
    int _time;
    int _energy = -1;
    int _madagascarCoin;
    int _madagascarStone;
    int _madagascarProgress;
    int _atlantisCoin;
    int _atlantisStone;
    int _atlantisProgress;
    int _maxCoin;
    int _maxStone;
    int _maxTime;
    int _maxMadagascarCoin;
    int _maxMadagascarStone;
    int _maxMadagascarProgress;
    int _maxAtlantisCoin;
    int _maxAtlantisStone;
    int _maxAtlantisProgress;
    bool isInitilialized;
    bool _isMadagascarInitialized;
    bool _isAtlantisInitialized;
    [NonSerialized] IDisposable? _cheatButton;
    [NonSerialized] TutorialManager? _tutorialManager;

    public int this[ResourceType type] { get => default; set { } }

    public int LastEnergyUpdateTimestamp { get => _energyTime; set => _energyTime = value; }
    public GeneralConfigStorage GeneralConfigStorage => GeneralConfigStorage.Instance;

    public static ResourceType ConvertObjectTypeToResourceType(Enum? actorType) => default;

    public void Init(bool isNewCreatedObject) { }

    public void Dispose() { }

    public void ResolveDepending(TutorialManager tutorialManager) => _tutorialManager = tutorialManager;

    public int GetResourceMaxValue(ResourceType type) => default;

    public int GetDefaultMaxRes(ResourceType type) => default;

    public void SetNewResourceMaxValue(ResourceType type, int newValue) { }

    public void AddResource(ResourceChangingParams gain) { }

    public bool SubtractResource(ResourceType type, int amount) => default;

    public bool TryToBuy(ResourceType spentResource, int spentCount, ResourceType gotResource, int gotCount) => default;

    public bool IsStorageFull(ResourceType type) => default;

    public int ResourcesCanBeCollectedCount(ResourceType resource, int gainCount) => default;

    public void UpdateBonusCounts(IReadOnlyDictionary<ResourceType, int> resourcesBonus) { }

    public void InitializeIngameActivityResources(IngameActivityType activity) { }

    public GlobalEnums.OneShotSoundType GetSoundByCurrencyGet(ResourceType type) => default;
}
