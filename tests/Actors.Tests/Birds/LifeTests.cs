using static Qel.Vo.ActorDynamicType;
using static Qel.Vo.ActorStaticType;

namespace Actors.Tests.Birds;

/// <summary>Birds live for an hour while nobody touches them.</summary>
public sealed class LifeTests() : FieldTest(0, "..........", "..........", "..........", "..........", "..........", "..........", "..........", "..........", "..........", "oooooooooo")
{
    const int Minute = 60;

    [Fact]
    public void They_work_rest_and_stroll_for_an_hour_with_the_field_full_for_half_of_it()
    {
        // The lesson about a crowded field would stop them until somebody taps.
        PlayerProfile.Instance.TutorialModel.LearnAll();
        var plants = new[] { (1, 1), (4, 1), (7, 1), (1, 4), (4, 4), (7, 4), (1, 7), (4, 7) }.Select(at => Put(Plant_3, at.Item1, at.Item2)).ToList();
        Put(Birdhouse_3, 8, 8);
        for (var i = 0; i < 12; i++) Hatch(i % 2 == 0 ? chicken2 : duck1, i % 10, 1 + i / 2);
        var (harvested, mostAtOne, rested) = (new HashSet<ActorStatic>(), 0, new HashSet<ActorAnimal>());
        var since = Birds.ToDictionary(bird => bird, _ => (Doing: "", Seconds: 0));
        for (var second = 0; second < 60 * Minute; second++)
        {
            if (second == 30 * Minute) foreach (var tile in Ground.GetFreeAliveTiles()) Put(Log_1, tile.position.X, tile.position.Y);
            // Removes what the birds bring, as a player would. Otherwise they stop working.
            else if (second % Minute == 0) foreach (var drop in Layer.StaticActors.FindAll(thing => thing.GetConfig() is StaticActorConfig { IsWaterChain: true } && thing.IsAvailableToAction())) Layer.DestroyActor(drop, 0);
            Game.Run(1);
            foreach (var bird in Birds)
            {
                var doing = bird.Object.Active ? $"{bird.CurrentBehaviour} {bird.TargetTile?.position}" : "";
                if (doing == "") rested.Add(bird);
                since[bird] = since[bird].Doing == doing && doing != "" ? (doing, since[bird].Seconds + 1) : (doing, 0);
                Assert.True(since[bird].Seconds < Minute, $"{bird} is stuck in {doing}");
            }
            foreach (var work in Birds.Where(bird => bird.CurrentBehaviour is ItemCollecting { State: NodeStates.RUNNING }).GroupBy(bird => Layer.GetStaticActorAt(bird.TargetTile!.position)!))
            {
                harvested.Add(work.Key);
                mostAtOne = Math.Max(mostAtOne, work.Count());
            }
        }
        Assert.Equal(12, Birds.Count());
        Assert.Superset(plants.ToHashSet(), harvested);
        Assert.Equal(12, rested.Count);
        Assert.InRange(mostAtOne, 1, 2);
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void Two_of_a_crowd_choose_in_one_frame_and_everybody_has_a_turn()
    {
        for (var i = 0; i < 30; i++) Hatch(duck1, i % 10, 1 + i / 10);
        for (var (frame, before) = (0, 0); frame < 20; frame++)
        {
            Game.Run();
            var busy = Birds.Count(bird => bird.CurrentBehaviour != null);
            Assert.InRange(busy - before, 0, 2);
            before = busy;
        }
        Assert.All(Birds, bird => Assert.NotNull(bird.CurrentBehaviour));
    }
}
