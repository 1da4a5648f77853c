namespace Presentation.Tests;

public sealed class BarTests() : FieldTest("...", "...", "...")
{
    static ResourcesModel Purse => PlayerProfile.Instance.ResourcesModel;

    [Fact]
    public void A_counter_follows_what_is_spent_and_leaves_gains_to_their_flight()
    {
        var most = Purse.GetResourceMaxValue(ResourceType.Coin);
        Purse.AddResource(new(ResourceType.Coin, most / 2 - Purse[ResourceType.Coin]));
        var counter = new ProgressBarResources(ResourceType.Coin, 200);
        var bar = counter.Bar!;
        Scene.AllOpen[0].Root.Add(new SceneObject(new Canvas(), [counter]));
        Game.Run();
        var before = (counter.CurrentValue, bar.Value);
        Assert.Equal((most / 2, .5f), before);

        Purse.AddResource(new(ResourceType.Coin, 10));
        Game.Run(1.5f);
        Assert.Equal(before, (counter.CurrentValue, bar.Value));
        Purse.SubtractResource(ResourceType.Coin, most / 4 + 10);
        Game.Run(.3f);
        Assert.InRange(bar.Value, .25f, .49f);
        Game.Run(1);
        Assert.Equal((most / 2 - most / 4, $"{Purse[ResourceType.Coin]}"), (counter.CurrentValue, counter._text!.Content));
    }

    [Fact]
    public void Work_of_birds_is_hidden_while_the_field_shows_something()
    {
        var bar = new ProgressBarAnimal();
        Scene.AllOpen[0].Root.Add(bar);
        GameplayLockController.ActivateLock(GameLock.Gameplay);
        Assert.True(bar.Object.Active);
        GameplayLockController.ActivateLock(GameLock.AnimationOnField);
        Assert.False(bar.Object.Active);
        GameplayLockController.RemoveLock(GameLock.AnimationOnField);
        Assert.True(bar.Object.Active);
    }
}
