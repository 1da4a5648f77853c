namespace Qel.Vo;

public sealed class AnalyticSettingsCloseEvent() : AnalyticEventBase("settings_close")
{
    public override Dictionary<string, object> GetParams()
    {
        var settings = PlayerProfile.Instance.SettingsModel;
        return new()
        {
            ["prefer5"] = settings.IsMergeStartingFrom5, ["chain_reactions_level"] = settings.IsChainMergeAwailable, ["chain_reactions_farm"] = settings.IsChainMergeAwailableCamp,
            ["overlap"] = settings.IsOverlapMerge, ["music"] = settings.MusicOn, ["sound"] = settings.SoundOn,
        };
    }
}
