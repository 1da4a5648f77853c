namespace Qel.Vo;

public sealed partial class AnalyticSessionManager : Component
{
    [Serializable]
    public sealed class PlaytimeLevelEventData
    {
        public float Time;
        public int LevelId;
    }
}
