namespace Presentation.Tests;

public sealed class SleepTests() : FieldTest("...", "...", "...")
{
    [Fact]
    public void A_tired_bird_dreams_until_it_has_strength_or_something_to_do()
    {
        var bird = (ActorAnimal)Layer.SpawnNewDynamicActor(ActorDynamicType.duck1, default, false, false)!;
        bird.AI.Enabled = false;
        var (puppet, dreams) = (bird.Object.FindBelow<Puppet>()!, bird.Object.Find<SleepAnimation>()!._zParticles);
        bird.DataAnimal!.CurrentEnergy = 5;
        Game.Run(.1f);
        Assert.False(dreams.IsPlaying);
        bird.DataAnimal.CurrentEnergy = 0;
        Game.Run(1);
        Assert.Equal(("tired", true), (puppet.Playing(), dreams.IsPlaying));
        Game.Run(5);
        Assert.Equal(("sleepy", true), (puppet.Playing(), dreams.IsPlaying));
        bird.CurrentBehaviour = new RefillMove(bird, 1, 0, "");
        Game.Run(.1f);
        Assert.True(dreams.IsPlaying);

        puppet.Play("walk", loop: true);
        bird.DataAnimal.CurrentEnergy = 5;
        Game.Run();
        Assert.Equal(("walk", false), (puppet.Playing(), dreams.IsPlaying));
    }
}
