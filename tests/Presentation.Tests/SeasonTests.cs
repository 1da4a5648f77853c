namespace Presentation.Tests;

public sealed class SeasonTests : IDisposable
{
    readonly HeadlessHost _game;

    public SeasonTests()
    {
        PlayerProfile.Instance = null!;
        _game = new(() => new FieldHost(20));
        _game.WaitFor(() => FieldHost.IsPlayable, 60);
    }

    public void Dispose()
    {
        _game.Dispose();
        PlayerProfile.Instance.ReleaseInstance();
        GameLevelManager.Reset();
    }

    [Fact]
    public void A_place_wears_its_season_to_the_horizon() =>
        Assert.Contains(Scene.All<Figure>(), figure => figure.Sprite == Art.sea.In(Biome.Winter));
}
