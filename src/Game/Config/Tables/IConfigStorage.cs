namespace Qel.Vo.Configs;

public interface IConfigStorage
{
    /// <summary>Names the files that the table is made of.</summary>
    void Configurate(ConfigFilesLoadingLocator locator);

    /// <summary>Fills the table from files that were read.</summary>
    void LoadConfigData(ConfigFilesLoadingLocator locator);
}
