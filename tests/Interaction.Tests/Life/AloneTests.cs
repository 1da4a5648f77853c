namespace Interaction.Tests.Life;

/// <summary>The camp lives on while nobody touches anything.</summary>
public sealed class AloneTests
{
    [Fact]
    public void In_ten_minutes_birds_work_rest_and_wake_and_the_save_knows_all_of_it()
    {
        using var game = new PlayedGame();
        PlayerProfile.Instance.TutorialModel.LearnAll();
        PlayerProfile.Instance.CampModel.OpenedTileGroups.AddRange(Enumerable.Range(1, 100));
        game.GoTo(GameLevelManager.CampLevelID);
        using var ledger = new FieldLedger();
        new RandomHands(game, seed: 2).Restock();
        var (harvests, rests) = (0, 0);
        this.On<HarvestEvent>(e => harvests += e.State == HarvestEvent.HarvestState.Completed ? 1 : 0);
        this.On<AnimalEnterHouseEvent>(_ => rests++);
        var active = new HashSet<ulong>();
        for (var second = 0; second < 600; second++)
        {
            game.Host.Run(1);
            foreach (var bird in Birds) if (bird is { Object.IsAwake: true, CurrentBehaviour: not (null or IdleWaiting) }) active.Add(bird.DataAnimal!.Id);
        }
        EventObserversDisposer.ClearEventObservers(this);
        Assert.True(harvests > 30 && rests > 3, $"{harvests} harvests, {rests} rests");
        Assert.All(Birds, bird => Assert.Contains(bird.DataAnimal!.Id, active));
        Assert.Empty(ledger.Faults());

        Assert.Empty(FieldLedger.ChangedByRestart(game));
        Assert.Empty(game.Errors);
    }

    static IEnumerable<ActorAnimal> Birds => FieldHost.Field.ActorsLayer.DynamicActors.OfType<ActorAnimal>();
}
