namespace Qel.Vo.Common.Data;

/// <summary>Copies to RateUsModel whether the player has rated the game.</summary>
public sealed class GameApiUpdate_18 : IGameApiUpdate
{
    public int GameApiVersion => 18;

    public void UpdatePlayerProfile(PlayerProfile profile)
    {
        if (profile is { RateUsModel: { } rating, StatisticsModel: { } statistics }) rating.IsRated = statistics.IsRateApp;
    }
}
