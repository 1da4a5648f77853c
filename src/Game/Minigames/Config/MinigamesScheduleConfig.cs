namespace Qel.Vo;

[SpreadsheetParseModel]
public sealed class MinigamesScheduleConfig
{
    public MinigameType Type;
    public int Duration;
    public int Start_Delay;
    public int RewardsNumber_Common;
    public int RewardsNumber_Rare;
    public int RewardsNumber_Epic;
}
