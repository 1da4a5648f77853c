using System.Text;

namespace Qel.Vo;

/// <summary>Settings of one build of the game.</summary>
[Path("Storage/BuildSettingsStorage")]
public sealed class BuildSettingsStorage : DataAssetSingleton<BuildSettingsStorage>
{
    internal int _buildVersion;
    internal bool _isAbTestingEnabled;

    public int BuildVersion => _buildVersion;

    /// <summary>Adds the build number, except in production builds.</summary>
    public void TryAppendBuildVersion(StringBuilder versionSb)
    {
        if (ApplicationWrapper.CurEnvironment != ApplicationWrapper.Environmennt.Production && _buildVersion > 0) versionSb.Append($"({_buildVersion})");
    }
}
