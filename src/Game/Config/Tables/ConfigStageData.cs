namespace Qel.Vo.Configs;

/// <summary>What the start has read, for the download that goes on from it.</summary>
public readonly record struct ConfigStageData(ConfigFilesLoadingLocator ConfigFilesLocator, ConfigVersion CurVersion);
