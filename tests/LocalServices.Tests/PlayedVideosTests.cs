using Engine;
using LocalServices.Ads;

public sealed class PlayedVideosTests : IDisposable
{
    readonly HeadlessHost _game = new(() => new SceneObject());

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(6, true)]
    [InlineData(4, false)]
    public async Task Only_a_film_that_is_seen_to_its_end_counts(float seconds, bool expected)
    {
        var film = new PlayedVideos().Show("");
        _game.Run(seconds);
        Assert.Equal(expected, film.IsCompleted);
        if (!film.IsCompleted) _game.Tap(Scene.First<BirdShow>()!.Object.All<Button>()[0]);
        Assert.True(_game.RunUntil(() => film.IsCompleted));
        Assert.Equal((expected, false), (await film, Clock.Stopped));
        _game.Run();
        Assert.Empty(Scene.All<BirdShow>());
        Assert.Empty(_game.Errors);
    }
}
