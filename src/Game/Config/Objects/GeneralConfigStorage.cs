namespace Qel.Vo.Configs;

public sealed class GeneralConfigStorage : ConfigStorageBase<GeneralConfigStorage, GeneralConfig>
{
    readonly ConfigParams _configParams = new();

    public static string ApplicationStoreLink => Instance.GetGeneralParam("android_store_link")?.StringValue ?? "";

    public override string DefaultConfigFileName => "general";
    public override string OverrideName => "general_override";
    public string ConfigFileName => DefaultConfigFileName;
    public bool CanShowChestRoomHints => default;

    public ConfigParam? GetGeneralParam(string param) => _configParams.GetParam(param);

    public string GetDefaultResourceParam(ResourceType resourceType) => resourceType switch
    {
        ResourceType.Stone => "default_wood",
        ResourceType.Crystal => "default_gems",
        ResourceType.Energy => "default_energy",
        ResourceType.MadagascarCoin => "ingame_activity_madagascar_max_gold",
        ResourceType.MadagascarStone => "ingame_activity_madagascar_max_stone",
        ResourceType.AtlantisCoin => "ingame_activity_atlantis_max_gold",
        ResourceType.AtlantisStone => "ingame_activity_atlantis_max_stone",
        _ => "default_gold",
    };
}
