/*
 * Fills in the factories from which the controller later builds its generator: a flat one, and an
 * isometric one for each listed activity, where None stands for the camp. Nothing is built until a
 * factory is called.
 */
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
            new(IngameActivityType.Atlantis, () => new(Biome.Atlantis, [.. Enumerable.Range((int)GlobalEnums.TileSubType.AtlantisUnderWaterNormal, 8).Select(kind => (GlobalEnums.TileSubType)kind)])),
        ];
    }
}
