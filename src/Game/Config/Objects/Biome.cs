namespace Qel.Vo;

public enum Biome
{
    All,
    Summer,
    Winter,
    Autumn,
    Spring,
    Madagascar,
    Atlantis,
    Camp,
}
