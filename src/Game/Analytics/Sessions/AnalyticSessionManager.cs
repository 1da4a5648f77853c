namespace Qel.Vo;

public sealed partial class AnalyticSessionManager : Component
{
    /// <summary>How long this player has played in all.</summary>
    public static long PlaytimeSeconds => PlayerProfile.Instance.AnalyticModel.PlayedMilliseconds / 1000 + (long)Clock.RealSeconds;

    [Serializable]
    public sealed class PlaytimeLevelEventData
    {
        public float Time;
        public int LevelId;
    }
}
