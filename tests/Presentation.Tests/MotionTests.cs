using static Qel.Vo.ActorStaticType;

namespace Presentation.Tests;

/// <summary>Every motion can be interrupted at any moment. Nothing may stay in the air, enlarged or locked.</summary>
public sealed class MotionTests() : FieldTest("......", "......", "......", "......")
{
    [Fact]
    public void A_glide_that_is_cut_off_has_arrived_and_its_follower_is_told_once()
    {
        var (thing, told) = (Put(Stone_1, 0, 0), 0);
        thing.PositionFixRoutine.OnPositionFixed = () => told++;
        thing.ShiftTo(new(3, 1, 0));
        Game.Run(.1f);
        Assert.True(thing.PositionFixRoutine.IsFixingPosNow);
        thing.Object.Active = false;
        Assert.Equal((new Vector3(3, 1, 0), false, 1), (thing.TransformPosition, thing.PositionFixRoutine.IsFixingPosNow, told));
        thing.Object.Active = true;
        Game.Run(1);
        Assert.Equal((new Vector3(3, 1, 0), 1), (thing.TransformPosition, told));
    }

    [Fact]
    public void A_glide_that_is_stopped_stays_until_the_next_one_arrives()
    {
        var (thing, told) = (Put(Stone_1, 0, 0), 0);
        thing.PositionFixRoutine.OnPositionFixed = () => told++;
        thing.ShiftTo(new(3, 1, 0));
        Game.Run(.1f);
        thing.StopShiftAnim();
        var place = thing.TransformPosition;
        Game.Run(.5f);
        Assert.Equal((place, 0), (thing.TransformPosition, told));
        thing.FixPos();
        Game.Run(.5f);
        Assert.Equal((thing.WorldPosition, 1), (thing.TransformPosition, told));
    }

    [Fact]
    public void A_bounce_that_is_cut_off_leaves_the_size_as_it_was()
    {
        var thing = Put(Stone_1, 0, 0);
        thing.InvokePointerDown();
        Game.Run(.05f);
        Assert.NotEqual(1, thing.Object.Scale.X);
        thing.Object.Active = false;
        thing.Object.Active = true;
        Game.Run(1);
        Assert.Equal(Vector3.One, thing.Object.Scale);
        thing.InvokePointerDown();
        Game.Run(1);
        Assert.Equal((1, 1), (thing.Object.Scale.X, thing.Object.Scale.Y));
    }

    [Fact]
    public void A_new_bounce_takes_the_place_of_the_last_and_both_end_at_rest()
    {
        var (thing, ends) = (Put(Stone_1, 0, 0), new List<string>());
        var spawn = thing.GetActorComponent<ActorSpawnScaleAnimation>()!;
        thing.GetActorComponent<ActorTapScaleAnimation>()!.RunAnimation(() => ends.Add("tap"));
        Game.Run(.05f);
        spawn.AnimationFinished += () => ends.Add("finished");
        spawn.RunAnimation(() => ends.Add("spawn"));
        Game.Run(1);
        Assert.Equal(["spawn", "finished"], ends);
        Assert.Equal((1, 1), (thing.Object.Scale.X, thing.Object.Scale.Y));
    }

    [Fact]
    public void What_was_pushed_comes_to_rest_also_on_a_slow_machine()
    {
        var thing = Put(Stone_1, 0, 0);
        Game.FrameSeconds = .1f;
        thing.InvokeDragImpact();
        Game.Run(3);
        Assert.Equal(0, thing.VisualRoot.Angles.Z);
    }

    [Fact]
    public void A_carried_thing_swings_and_hangs_straight_again()
    {
        var thing = Put(Stone_1, 0, 0);
        var root = thing.VisualRoot;
        thing.SetDragged(true);
        thing.InvokePointerDown();
        var widest = 0f;
        for (var i = 0; i < 20; i++)
        {
            thing.TransformPosition += new Vector3(.2f, 0, 0);
            Game.Run();
            widest = Math.Max(widest, root.Angles.Z);
        }
        Assert.InRange(widest, 5, 30);
        thing.SetDragged(false);
        new OnEndDragActor(thing.TilePosition, thing).Invoke();
        Game.Run(2);
        Assert.Equal(0, root.Angles.Z);
        thing.InvokeDragImpact();
        Game.Run(.05f);
        Assert.NotEqual(0, root.Angles.Z);
        thing.Object.Active = false;
        Assert.Equal(0, root.Angles.Z);
    }

    [Fact]
    public void An_animal_whose_partner_is_gone_leans_no_more()
    {
        var bird = Layer.SpawnNewDynamicActor(ActorDynamicType.chicken1, new(1, 1, 0), false, false)!;
        var partner = Put(Stone_1, 3, 3);
        var lean = new ActorDynamicMayMergeAnim(bird);
        lean.SetTarget(partner);
        lean.StartAnim();
        Game.Run(.4f);
        Assert.True(lean.IsAnimating);
        Layer.DestroyActor(partner, 0);
        Game.Run(.5f);
        Assert.Equal((false, Vector3.One), (lean.IsAnimating, bird.Object.Scale));
    }

    [Fact]
    public void A_tween_under_a_lock_waits_for_all_who_hold_it()
    {
        var thing = Put(Stone_1, 0, 0);
        GameplayLockController.ActivateLock(GameLock.AnimationOnField);
        var tween = thing.MoveToWorld(new(5, 0, 0), .5f);
        TweenGameplayProcess.CreateProcess(GameLock.AnimationOnField, tween);
        GameplayLockController.ActivateLock(GameLock.AnimationOnField);
        GameplayLockController.RemoveLock(GameLock.AnimationOnField);
        Game.Run(1);
        Assert.Equal(thing.WorldPosition, thing.TransformPosition);
        GameplayLockController.RemoveLock(GameLock.AnimationOnField);
        Game.Run(1);
        Assert.Equal(new(5, 0, 0), thing.TransformPosition);
    }

    [Fact]
    public void A_thousand_merges_leave_no_more_objects_than_ten()
    {
        var merges = new MergeEffect();
        Scene.AllOpen[0].Root.Add(merges);
        Merge(10);
        var before = Count(Scene.AllOpen[0].Root);
        Merge(1000);
        Assert.Equal(before, Count(Scene.AllOpen[0].Root));

        void Merge(int times)
        {
            Enum[] types = [Plant_1, Stone_1, Coin_bronze, chicken_egg1, water_1, ActorDynamicType.chicken1];
            for (var i = 0; i < times; i++)
            {
                merges.EffectAt(default, types[i % types.Length], 3);
                Game.Run(.3f);
            }
        }

        static int Count(SceneObject part)
        {
            var count = 1;
            foreach (var child in part.Children) count += Count(child);
            return count;
        }
    }
}
