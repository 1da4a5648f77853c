using static Qel.Vo.ActorDynamicType;
using static Qel.Vo.ActorStaticType;

namespace Actors.Tests.Birds;

/// <summary>The player tells birds what to do.</summary>
public sealed class OrderTests() : FieldTest(0, "........", "........", "........", "........", "........", "oooooooo")
{
    static void TapTwice(Actor thing) => new ActorTapEvent(thing, 2).Invoke();

    static bool IsOrdered<T>(ActorAnimal bird) => bird.AI.Switcher is { DoTicks: false, CurrentSequence: { isActive: true } order } && order is T;

    ActorAnimal Idle(ActorDynamicType type, int x, int y)
    {
        var bird = Hatch(type, x, y);
        bird.AI.Switcher.SwitchToSequence(typeof(UserIdleWalkingBehaviours), true);
        return bird;
    }

    [Fact]
    public void Two_taps_send_the_nearest_bird_that_is_not_tired_and_it_comes_back_to_the_plant()
    {
        var (near, far, tired) = (Idle(duck1, 2, 3), Idle(duck1, 7, 5), Idle(duck1, 1, 2));
        tired.DataAnimal!.CurrentEnergy = 0;
        var (plant, drops) = (Put(Plant_3, 1, 3), Layer.StaticActors.Count);
        TapTwice(plant);
        Assert.True(IsOrdered<CollectingFromSpecificTileBehaviours>(near));
        Assert.False(IsOrdered<CollectingFromSpecificTileBehaviours>(far) || IsOrdered<CollectingFromSpecificTileBehaviours>(tired));
        var harvests = 0;
        this.On<HarvestEvent>(e => harvests += e.State == HarvestEvent.HarvestState.Completed && e.HarvestedActor == plant ? 1 : 0);
        Game.WaitFor(() => harvests >= 2, 120);
        Assert.True(IsOrdered<CollectingFromSpecificTileBehaviours>(near));
        Assert.True(Layer.StaticActors.Count >= drops + 1);
        EventObserversDisposer.ClearEventObservers(this);

        Layer.DestroyActor(plant, 0);
        Game.WaitFor(() => near.AI.Switcher.DoTicks, 30);
        Game.Run(.1f);
        Assert.False(near.AI.PriorityAi.HavePrioritizedAction);
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void Nobody_is_sent_where_nobody_can_work_or_when_all_are_tired()
    {
        var bird = Idle(duck1, 2, 3);
        TapTwice(Put(chicken_egg1, 1, 3));
        Assert.True(IsOrdered<UserIdleWalkingBehaviours>(bird));
        bird.DataAnimal!.CurrentEnergy = 0;
        TapTwice(Put(Plant_3, 3, 3));
        Assert.True(IsOrdered<UserIdleWalkingBehaviours>(bird));
    }

    [Fact]
    public void A_bird_in_the_hand_does_nothing_and_stays_where_it_is_put()
    {
        var bird = Hatch(duck1, 2, 3);
        Put(Birdhouse_1, 6, 1);
        Game.Run(1);
        Hold(bird);
        Game.Run(5);
        Assert.Null(bird.CurrentBehaviour);
        LetGo(bird);
        Assert.True(IsOrdered<UserIdleWalkingBehaviours>(bird));
        // The order makes the bird wait first, then walk.
        Game.Run(5);
        Assert.IsType<IdleWaiting>(bird.CurrentBehaviour);
        Game.WaitFor(() => bird.AI.Switcher.DoTicks, 60);

        Hold(bird);
        bird.DataAnimal!.CurrentEnergy = 0;
        LetGo(bird);
        Game.WaitFor(() => !bird.Object.Active, 30);
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void An_order_that_comes_to_nothing_ends_in_a_pause_and_an_unknown_one_leaves_the_bird_standing()
    {
        var bird = Hatch(duck1, 2, 3);
        bird.TargetTile = Ground.GetTileData(new(5, 5));
        bird.AI.Switcher.SwitchToSequence(typeof(SpecificBuildingBehaviours), true);
        Assert.True(IsOrdered<UserIdleWaitingBehaviours>(bird));
        Game.WaitFor(() => bird.AI.Switcher.DoTicks, 10);
        bird.AI.Switcher.SwitchToSequence(typeof(string), true);
        Game.Run(1);
        Assert.Equal((false, null), (bird.AI.Switcher.DoTicks, bird.CurrentBehaviour));
        Assert.Equal("Requested behaviour container not found", Assert.Single(Game.Errors));
    }

    [Fact]
    public void Four_that_fight_one_enemy_stand_round_it()
    {
        var (burrow, birds) = (Put(Deep_cave_1, 4, 3), new[] { Idle(chicken1, 0, 4), Idle(chicken1, 0, 4), Idle(chicken1, 1, 4), Idle(chicken1, 1, 5) });
        foreach (var bird in birds)
        {
            bird.TargetTile = burrow.CurrentTileData;
            bird.AI.Switcher.SwitchToSequence(typeof(SpecificEnemyAttackBehaviours), true);
        }
        Game.WaitFor(() => birds.All(bird => bird.CurrentBehaviour is AttackEnemy), 20);
        Assert.All(birds, bird => Assert.All(birds.Where(other => other != bird), other => Assert.True(Vector3.Distance(bird.TransformPosition, other.TransformPosition) > .5f)));
    }

    [Fact]
    public void Two_taps_on_a_bug_send_the_strongest_free_bird()
    {
        var (near, strong) = (Idle(chicken1, 2, 3), Idle(duck3, 7, 5));
        TapTwice(Layer.SpawnNewDynamicActor(Enemy_bug_1, Ground.CellConverter.CellToWorld(new(1, 3)), false, false)!);
        Assert.Equal((false, true), (IsOrdered<SpecificAttackDynamicSequence>(near), IsOrdered<SpecificAttackDynamicSequence>(strong)));
    }

    [Fact]
    public void Two_taps_on_a_bug_without_any_birds_tell_that_nobody_can_come()
    {
        TapTwice(Layer.SpawnNewDynamicActor(Enemy_bug_1, Ground.CellConverter.CellToWorld(new(1, 3)), false, false)!);
        Game.Run(.1f);
        Assert.Contains(Scene.All<Text>(), text => text.Content == LocalizationManager.Instance.Translate("[hint_no_birds_available]"));
    }

    static void Hold(ActorAnimal bird)
    {
        bird.SetDragged(true);
        new OnBeginDragActor(bird).Invoke();
    }

    static void LetGo(ActorAnimal bird)
    {
        bird.SetDragged(false);
        new OnEndDragActor(bird.TilePosition, bird).Invoke();
    }
}
