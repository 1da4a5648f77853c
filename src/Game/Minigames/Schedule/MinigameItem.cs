namespace Qel.Vo.Data;

[Serializable]
public sealed class MinigameItem(MinigamesScheduleConfig config)
{
    MinigameType _minigameType = config.Type;
    public int EndGameTimestamp;
    public int StartAnnounceTimestamp;
    public string? MinigameProgress;

    public MinigameType MinigameType => _minigameType;
    public bool IsStarted => EndGameTimestamp != 0;
    public int EndAnnounceTimestamp => StartAnnounceTimestamp + (GetConfig()?.Start_Delay ?? 0);
    public int AnnounceSecondsLeft => EndAnnounceTimestamp - TimeController.Timestamp;
    public int DurationSecondsLeft => EndGameTimestamp - TimeController.Timestamp;

    public MinigamesScheduleConfig? GetConfig() => MinigamesScheduleConfigStorage.Instance.GetConfig(_minigameType);
}
