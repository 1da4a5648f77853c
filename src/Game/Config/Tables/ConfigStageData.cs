namespace Qel.Vo.Configs;

/// <summary>The files and versions loaded at the start, which the remote download compares with the server's.</summary>
public readonly record struct ConfigStageData(ConfigFilesLoadingLocator ConfigFilesLocator, ConfigVersion CurVersion);
