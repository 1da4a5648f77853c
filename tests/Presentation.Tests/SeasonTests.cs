namespace Presentation.Tests;

public sealed class SeasonTests() : FieldTest(new PlayedGame(() => new FieldHost(20)))
{
    [Fact]
    public void A_place_wears_its_season_to_the_horizon() =>
        Assert.Contains(Scene.All<Figure>(), figure => figure.Sprite == Art.sea.In(Biome.Winter));

    [Fact]
    public void Nothing_wears_winter_in_the_camp_after_a_winter_level()
    {
        Assert.Contains(Scene.All<Figure>(), IsWintry);
        Played.GoTo(GameLevelManager.CampLevelID);
        Put(ActorStaticType.Plant_4);
        Game.Run(1);
        Assert.DoesNotContain(Scene.All<Figure>(), IsWintry);
        Assert.Equal(Biome.Winter, PlayerProfile.Instance.CampModel.CampBiome);

        static bool IsWintry(Figure figure) => figure.Sprite.Palette?.Contains("winter") == true;
    }
}
