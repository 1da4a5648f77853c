using static Qel.Vo.ActorStaticType;

namespace Presentation.Tests;

public sealed class VisualTests() : FieldTest("....", "....", "....")
{
    // The two upper rows belong to a zone that is still closed.
    protected override MapData Prepare(MapData map)
    {
        foreach (var tile in map.Tiles) if (tile.position.Y > 0) tile.TileGroup = 1;
        return map;
    }

    [Fact]
    public void Things_of_a_hidden_zone_get_their_picture_when_their_own_land_is_seen()
    {
        var (near, hidden, other) = (Put(Plant_1, 0, 0), Put(Plant_1, 0, 1), Put(Plant_1, 1, 1));
        Assert.True(HasPicture(near));
        Assert.False(HasPicture(hidden));
        new TileUncloudedEvent(hidden.CurrentTileData!).Invoke();
        Assert.True(HasPicture(hidden));
        Assert.False(HasPicture(other));

        static bool HasPicture(ActorStatic actor) => ((SpriteRendererActorVisual)actor.ActorVisual!).SpriteRenderer!.Sprite.Name != null;
    }

    [Fact]
    public void What_a_tutorial_talks_about_stays_over_its_mask_however_it_is_moved()
    {
        var overrider = new TutorialActorSortingOverrider();
        var (shown, other) = (Put(Plant_1, 0, 0), Put(Plant_1, 1, 0));
        foreach (var actor in new[] { shown, other }) ((SpriteRendererActorVisual)actor.ActorVisual!)._sortingOverrider = overrider;
        overrider.AddActorOverride(shown);
        shown.ActorVisual!.SetDragSorting(true);
        other.ActorVisual!.SetDragSorting(true);
        Assert.Equal((SortingLayers.TutorialMask, SortingLayers.Drag), (shown.ActorVisual.CurrentSortingLayerName, other.ActorVisual.CurrentSortingLayerName));
        overrider.Dispose();
        Assert.Equal(SortingLayers.Objects, shown.ActorVisual.CurrentSortingLayerName);
    }

    [Fact]
    public void Rows_nearer_to_the_player_cover_those_behind_also_after_a_move()
    {
        var (back, front) = (Put(Plant_1, 0, 2), Put(Plant_1, 0, 0));
        Assert.Equal((-20, 0), (back.ActorVisual!.CurrentSortingOrder, front.ActorVisual!.CurrentSortingOrder));
        back.Take();
        back.TryPut(new(1, 1));
        new OnEndDragActor(new(1, 1), back).Invoke();
        Assert.Equal(-10, back.ActorVisual.CurrentSortingOrder);
    }

    [Fact]
    public void Light_in_a_house_lies_on_its_picture_in_every_row()
    {
        foreach (var row in new[] { 0, 2 })
        {
            var picture = ((SpriteRendererActorVisual)Put(Birdhouse_1, 0, row).ActorVisual!).SpriteRenderer!;
            var light = Assert.Single(picture.Object.All<Figure>(), figure => figure.Part != null);
            Assert.Equal((picture.Layer, picture.Order, true), (light.Layer, light.Order, light.Sprite.Name != null));
            var halo = Assert.Single(light.Object.All<Figure>(), figure => figure != light);
            Assert.True(light.Bounds.Contains(halo.Bounds.Centre));
        }
    }

    [Fact]
    public void What_is_far_from_the_view_is_not_drawn_until_the_camera_comes()
    {
        var actor = Put(Plant_1, 0, 0);
        var picture = ((SpriteRendererActorVisual)actor.ActorVisual!).SpriteRenderer!;
        Assert.True(picture.Enabled);
        Look(new(100, 0, 0));
        Assert.False(picture.Enabled);
        Look(default);
        Assert.True(picture.Enabled);

        void Look(Vector3 place)
        {
            Scene.First<CameraBehaviour>()!.IsActive = false;
            Camera.Main!.Object.WorldPosition = place;
            Game.Run();
        }
    }
}
