using Interaction.Tests.Merge;
using static Qel.Vo.ActorStaticType;

namespace Interaction.Tests.Drops;

/// <summary>What a drop does to the things around it.</summary>
public sealed class DropActionTests() : MergeTest(0, ".....", ".....")
{
    static T Make<T>() where T : DropAction => Scene.AllOpen[0].Container.Get<DropActionFactory>().Create<T>();

    void Run(params DropAction[] actions)
    {
        foreach (var action in actions) action.PreLaunch();
        foreach (var action in actions) GlobalRoutineHolder.StartNewRoutine(action.Launch(FieldHost.Field, Drop));
        Game.Run(1);
        foreach (var action in actions) action.Clear();
        Game.Run(1);
        Assert.Empty(Game.Errors);
    }

    static ActorAnimal Bird(ActorDynamicType type, float x) => (ActorAnimal)Layer.SpawnNewDynamicActor(type, new(x, 1, 0), false, true)!;

    [Fact]
    public void What_stands_in_the_way_is_pushed_aside_and_comes_back_when_the_plan_changes()
    {
        var (carried, there) = (Put(Stone_1, 0, 0), Put(Plant_1, 2, 0));
        var place = there.TransformPosition;
        var push = Make<DropActionMove>().Configurate(new(3, 0), there);
        Game.Run(1);
        Assert.NotEqual(place, there.TransformPosition);
        push.Clear();
        Game.Run(1);
        Assert.Equal(place, there.TransformPosition);

        Run(Make<DropActionMove>().Configurate(new(3, 0), there), Make<DropActionSimpleMove>().Configurate(new(2, 0), carried));
        Assert.Equal((carried, there, null), (Layer.GetStaticActorAt(new Cell(2, 0)), Layer.GetStaticActorAt(new Cell(3, 0)), Layer.GetStaticActorAt(new Cell(0, 0))));
        Assert.Equal(there.TileToWorldPos(new(3, 0)), there.TransformPosition);
    }

    [Fact]
    public void What_fits_nowhere_floats_in_a_bubble_and_nothing_is_lost()
    {
        var (pushed, carried, packed) = (Put(Plant_1, 0, 0), Put(Plant_2, 1, 0), Put(Plant_3, 2, 0));
        Put(Stone_1, 4, 0);
        Run(Make<DropActionMove>().Configurate(new(4, 0), pushed), Make<DropActionSimpleMove>().Configurate(new(4, 0), carried), Make<DropActionPlaceToBubble>().Configurate(packed));
        Assert.Equal([Plant_1, Plant_2, Plant_3], Bubbles.SelectMany(bubble => bubble.Actors).Select(item => (ActorStaticType)item.CurType).Order());
        Assert.Single(GameLevelManager.CurrentMapData!.StaticObjects);
    }

    [Fact]
    public void Plants_spring_up_one_after_the_other_as_long_as_there_is_room()
    {
        for (var x = 0; x < 5; x++) Put(Stone_1, x, 1);
        Put(Stone_1, 0, 0);
        var plants = Make<DropActionGerminationEffect>().Configurate(new(0, 0), 3, Plant_1, Plant_2, Plant_3, Plant_1, Plant_2, Plant_3);
        GlobalRoutineHolder.StartNewRoutine(plants.Launch(FieldHost.Field, Drop));
        Game.Run(1.2f);
        Assert.Equal([Plant_1, Plant_2], Grown());
        Game.Run(3);
        Assert.Equal([Plant_1, Plant_2, Plant_3, Plant_1], Grown());
        Assert.Empty(Game.Errors);

        static IEnumerable<ActorStaticType?> Grown() => Enumerable.Range(1, 4).Select(x => Layer.GetStaticActorAt(new Cell(x, 0))?.StaticData!.ObjectType).TakeWhile(type => type != null);
    }

    [Fact]
    public void Birds_that_stand_together_grow_up()
    {
        var (held, other, far) = (Bird(ActorDynamicType.duck1, 0), Bird(ActorDynamicType.duck1, 1), Bird(ActorDynamicType.duck1, 9));
        var merges = Scene.First<MergeController>()!;
        Assert.Empty(merges.TryMerge(held, default));
        Bird(ActorDynamicType.duck1, 1.5f);
        List<int> points = [];
        this.On<BirdPowerTextEffectEvent>(e => points.Add(e.Value));
        Run([.. merges.TryMerge(held, default)]);
        EventObserversDisposer.ClearEventObservers(this);
        Assert.False(held.IsAlive() || other.IsAlive());
        Assert.Equal([ActorDynamicType.duck1, ActorDynamicType.duck2], Layer.DynamicActors.Select(bird => bird.DataDynamic!.ObjectType));
        Assert.True(far.IsAlive());
        int PointsOf(ActorDynamicType type) => ActorConfigStorage.Instance.GetDynamicObject(type)!.Animal_points;
        Assert.Equal([PointsOf(ActorDynamicType.duck2) - 3 * PointsOf(ActorDynamicType.duck1)], points);
    }
}
