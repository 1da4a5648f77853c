namespace Qel.Vo.Common.Data;

/// <summary>Whether the game was rated is remembered elsewhere.</summary>
public sealed class GameApiUpdate_18 : IGameApiUpdate
{
    public int GameApiVersion => 18;

    public void UpdatePlayerProfile(PlayerProfile profile)
    {
        if (profile is { RateUsModel: { } rating, StatisticsModel: { } statistics }) rating.IsRated = statistics.IsRateApp;
    }
}
