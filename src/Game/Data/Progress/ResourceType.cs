namespace Qel.Vo;

public enum ResourceType
{
    None = 0,
    Coin = 1,
    Stone = 2,
    Crystal = 3,
    Time = 4,
    Energy = 5,
    Birdpoints = 6,
    MadagascarCoin = 7,
    MadagascarStone = 8,
    MadagascarProgress = 9,
    CampExp = 10,
    AtlantisCoin = 11,
    AtlantisStone = 12,
    AtlantisProgress = 13,
}
