namespace Presentation.Tests;

public sealed class SeasonTests() : FieldTest(new PlayedGame(() => new FieldHost(20)))
{
    [Fact]
    public void A_place_wears_its_season_to_the_horizon() =>
        Assert.Contains(Scene.All<Figure>(), figure => figure.Sprite == Art.sea.In(Biome.Winter));
}
