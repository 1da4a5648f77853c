namespace Qel.Vo.Configs;

public interface IConfigStorage
{
    /// <summary>Registers the files that the table is read from.</summary>
    void Configurate(ConfigFilesLoadingLocator locator);

    /// <summary>Fills the table from files that have been read.</summary>
    void LoadConfigData(ConfigFilesLoadingLocator locator);

    /// <summary>Names what would keep a player stuck. Called when all tables of a load are filled, since a rule may need several. No rule may depend on remote values, which can change after the load.</summary>
    IEnumerable<string> Faults();
}
