namespace Qel.Vo.Configs;

/// <summary>The copies that were downloaded.</summary>
public sealed class LocalConfigFileLoader(string pathRoot) : ConfigFileLoaderBase(pathRoot);
