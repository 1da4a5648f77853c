namespace Qel.Vo;

public static partial class GlobalEnums
{
    public enum TileSubType
    {
        Default = 0,
        MadagascarNormal = 1,
        MadagascarBig = 2,
        MadagascarEmpty = 3,
        AtlantisUnderWaterNormal = 4,
        AtlantisUnderWaterBig = 5,
        AtlantisNormal = 6,
        AtlantisBig = 7,
        AtlantisEmpty = 8,
        AtlantisSand = 9,
        AtlantisRock = 10,
        AtlantisCoastalLine = 11,
        CampGrass = 12,
        CampEmpty = 13,
        CampBorderSand = 14,
        CampBorderRock = 15,
        CampBorderUnderWater = 16,
        CampBorderSmall = 17,
        CampBorderSandBig = 18,
        CampBorderRockBig = 19,
    }
}
