namespace Qel.Vo;

/// <summary>Fills the tables. Newer ones are downloaded in the background and applied at the next change of place.</summary>
public sealed class GameInitializationConfigsStage : GameInitializationStage
{
    /// <summary>Loads the built-in tables that the start itself needs: texts, settings and event names. Later, downloaded settings are checked against them.</summary>
    public static async Task LoadDefaultConfigs()
    {
        IConfigStorage[] tables = [LocalizationManager.Instance, GeneralConfigStorage.Instance, MinigamesConfigStorage.Instance, AnalyticConfigStorage.Instance];
        try
        {
            var locator = new ConfigFilesLoadingLocator();
            foreach (var table in tables) table.Configurate(locator);
            foreach (var file in locator.GetConfigMetas(false)) file.CurLoader = ConfigsHelper.ResourcesLoader;
            await Task.WhenAll(locator.LoadConfigJson());
            foreach (var table in tables) table.LoadConfigData(locator);
        }
        catch (Exception e)
        {
            Log.Error(e);
            Log.Error("Cant load localization from resources");
        }
    }

    public override async Task<bool> ProcessStage()
    {
        var loaded = await ConfigsLocalLoader.LoadLocalConfigs();
        await new FirebaseApply().Apply();
        ConfigsRemoteLoader.StartRemoteLoad(loaded).Forget();
        return true;
    }
}
