using System.Text;

namespace Qel.Vo;

/// <summary>What is set for one build of the game.</summary>
[Path("Storage/BuildSettingsStorage")]
public sealed class BuildSettingsStorage : DataAssetSingleton<BuildSettingsStorage>
{
    internal int _buildVersion;
    internal bool _isAbTestingEnabled;

    public int BuildVersion => _buildVersion;

    /// <summary>Players do not see it.</summary>
    public void TryAppendBuildVersion(StringBuilder versionSb)
    {
        if (ApplicationWrapper.CurEnvironment != ApplicationWrapper.Environmennt.Production && _buildVersion > 0) versionSb.Append($"({_buildVersion})");
    }
}
