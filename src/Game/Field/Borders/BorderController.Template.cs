namespace Qel.Vo;

partial class BorderController
{
    internal BorderController()
    {
        _flatGenerator = () => new BorderFlatGenerator();
        _activityGenerators =
        [
            new(IngameActivityType.None, () => new(Biome.Camp, GlobalEnums.TileSubType.CampGrass)),
            new(IngameActivityType.Madagascar, () => new(Biome.Madagascar, GlobalEnums.TileSubType.MadagascarNormal, GlobalEnums.TileSubType.MadagascarBig)),
            new(IngameActivityType.Atlantis, () => new(Biome.Atlantis, GlobalEnums.TileSubType.AtlantisNormal, GlobalEnums.TileSubType.AtlantisBig, GlobalEnums.TileSubType.AtlantisSand, GlobalEnums.TileSubType.AtlantisUnderWaterNormal)),
        ];
    }
}
