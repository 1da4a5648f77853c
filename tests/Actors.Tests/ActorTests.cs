using static Qel.Vo.ActorStaticType;

namespace Actors.Tests;

public sealed class ActorTests() : LandTest(".....", ".....", ".....", ".....")
{
    [Fact]
    public void A_tap_action_can_keep_the_next_ones_from_running()
    {
        var taps = new List<string>();
        var stone = Put(Stone_1, 0, 0);
        foreach (var (name, goesOn) in new[] { ("first", true), ("second", false), ("third", true) }) new Tap(() => taps.Add(name), goesOn).InitActor(stone);
        stone.OnTapAction();
        Assert.Equal(["first", "second"], taps);
        stone.IsTapActionEnabled = false;
        stone.OnTapAction();
        Assert.Equal(2, taps.Count);
    }

    [Fact]
    public void A_thing_of_an_opened_zone_is_under_the_light_of_the_day_again()
    {
        var stone = Put(Stone_1, 0, 0);
        var (picture, colours) = (stone.Object.FindBelow<Figure>()!, stone.GetActorComponent<ActorFadeIn>()!);
        var own = picture.Material;
        colours.SetGrayscale(false);
        colours.SetGrayscale(true);
        Game.Run(1);
        Assert.Same(ActorsStorage.Instance.GrayscaleMaterial, picture.Material);
        colours.ResetGrayscale();
        Game.Run(1);
        Assert.Same(own, picture.Material);
    }

    [Fact]
    public void What_is_held_pushes_others_aside_until_it_moves_on()
    {
        var (held, other) = (Put(Totem, 0, 0), Put(Stone_1, 3, 3));
        new OnBeginDragActor(held).Invoke();
        held.SetDragged(true);
        other.DragShift(new(4, 3));
        Drag(new(2, 2));
        Game.Run(.3f);
        Assert.Equal(other.TileToWorldPos(new(4, 3)), other.TransformPosition);
        Drag(new(0, 2));
        Game.Run(.3f);
        Assert.Equal(other.WorldPosition, other.TransformPosition);

        var ends = 0;
        other.EndDrag += () => ends++;
        held.Take();
        Assert.True(held.TryPut(new(1, 0)));        // overlaps its old place
        held.SetDragged(false);
        new OnEndDragActor(new(1, 0), held).Invoke();
        Assert.Equal(0, ends);
        Assert.Equal(new Cell(1, 0), held.TilePosition);

        void Drag(Cell cell) => new OnDragActor().SetValues(cell, held, true).Invoke();
    }

    [Fact]
    public void A_lifted_thing_is_put_only_where_all_its_cells_are_free()
    {
        var (well, stone) = (Put(Quest_fountain, 0, 0), Put(Stone_1, 3, 1));
        well.Take();
        Assert.False(well.TryPut(new(2, 0)));
        Assert.Equal(new Cell(0, 0), well.TilePosition);
        Assert.False(Layer.Contains(new(2, 0)));
        Assert.Same(stone, Layer.GetStaticActorAt(new Cell(3, 1)));
        Assert.True(well.TryPut(new(2, 2)));
        Assert.Same(well, Layer.GetStaticActorAt(new Cell(3, 3)));
    }

    [Fact]
    public void Partners_of_a_prepared_merge_lean_towards_what_is_held_and_rest_again()
    {
        var (held, partner, other) = (Put(Plant_1, 0, 0), Put(Plant_1, 2, 0), Put(Plant_1, 4, 3));
        new MayMergeActorEvent(new Merge(partner), held).Invoke();
        Game.Run(.45f);
        Assert.True(partner.TransformPosition.X < partner.WorldPosition.X - .15f);
        Assert.True(partner.Object.Scale.X > 1.05f);
        Assert.Equal(other.WorldPosition, other.TransformPosition);
        new StopMergeAnimEvent().Invoke();
        Game.Run(.3f);
        Assert.Equal((partner.WorldPosition, Vector3.One), (partner.TransformPosition, partner.Object.Scale));
    }

    [Fact]
    public void A_moved_thing_is_drawn_in_its_new_row()
    {
        var stone = Put(Stone_1, 1, 3);
        Assert.Equal(-30, stone.ActorVisual!.CurrentSortingOrder);
        new OnEndDragActor(new(1, 1), stone).Invoke();
        Assert.Equal(-10, stone.ActorVisual.CurrentSortingOrder);
        Assert.Equal(SortingLayers.Objects, stone.ActorVisual.CurrentSortingLayerName);
    }

    [Fact]
    public void A_bird_is_saved_where_it_stands_now()
    {
        var bird = Layer.SpawnNewDynamicActor(ActorDynamicType.duck1, new(0, 1, 0), false, false)!;
        bird.TransformPosition = new(1, 2, 0);
        Assert.Equal(new(0, 1, 0), bird.WorldPosition);
        new SavePrepareEvent().Invoke();
        Assert.Equal(new(1, 2, 0), bird.DataDynamic!.currentPosition);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Things_leave_no_garbage_while_they_rest_or_one_is_held_over_them(bool isDragging)
    {
        for (var i = 0; i < 20; i++) Layer.SpawnNewDynamicActor(ActorDynamicType.chicken1, new(i * .1f, 2, 0), false, false);
        foreach (var tile in Map.Tiles) Put(Plant_1, tile.position.X, tile.position.Y);
        var (drag, held) = (new OnDragActor(), Layer.StaticActors[0]);
        Game.Run(2);
        var frames = new long[60];
        for (var i = 0; i < frames.Length; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            if (isDragging) drag.SetValues(new(i % 5, 1), held, true).Invoke();
            Game.Run();
            frames[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Assert.Equal(0, frames.Order().ElementAt(frames.Length / 2));
    }

    sealed class Tap(Action launched, bool goesOn) : OnTapAction
    {
        public override bool Launch()
        {
            launched();
            return goesOn;
        }
    }

    sealed class Merge(Actor partner) : DropAction
    {
        public override bool IsContainActor(Actor actor) => actor == partner;

        public override IEnumerator<Wait> Launch(IPlaygroundLayersContainer core, DragAndDropProcess dropProcess) { yield break; }
    }
}
