/*
 * Reports the player's settings as they are when GetParams runs.
 */
namespace Qel.Vo;

public sealed class AnalyticSettingsCloseEvent() : AnalyticEventBase("settings_close")
{
    /// <summary>
    /// Shared by GetParams and TrimParams, so that the key removed is the one that was added.
    /// </summary>
    const string Music = "music";

    static SettingsModel Settings => PlayerProfile.Instance.SettingsModel;

    public override Dictionary<string, object> GetParams() => base.GetParams()
        .With("prefer5", Settings.IsMergeStartingFrom5).With("chain_reactions_level", Settings.IsChainMergeAwailable).With("chain_reactions_farm", Settings.IsChainMergeAwailableCamp)
        .With("overlap", Settings.IsOverlapMerge).With(Music, Settings.MusicOn).With("sound", Settings.SoundOn);

    /// <summary>
    /// The module is not checked, so the music setting is removed for whichever service the
    /// trimming is done.
    /// </summary>
    public override void TrimParams(Dictionary<string, object> parameters, AnalyticModule module) => parameters.Remove(Music);
}
