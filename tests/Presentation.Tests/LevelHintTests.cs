namespace Presentation.Tests;

public sealed class LevelHintTests() : FieldTest(1, "...", "...", "...")
{
    [Fact]
    public void Bird_points_count_at_home_and_on_trips_only()
    {
        new BirdPowerTextEffectEvent(default, 3).Invoke();
        Assert.Null(Scene.First<GameplayHints>()!.Object.FindBelow<Text>());
    }
}
