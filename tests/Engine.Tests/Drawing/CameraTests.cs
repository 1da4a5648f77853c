using System.Numerics;
using static Engine.Words;

namespace Engine.Tests;

public sealed class CameraTests
{
    [Theory]
    [InlineData(1280, 720)]
    [InlineData(960, 600)]
    public void Places_convert_to_pixels_and_back_in_any_window(int width, int height)
    {
        var camera = new Camera { Size = 5 };
        using var game = new HeadlessHost(() => new SceneObject(null, [camera]), width, height);
        camera.Object.Position = new(3, -2, -10);

        Assert.Equal(new Vector2(width, height) / 2, camera.ToScreen(new(3, -2, 7)));
        Assert.Equal(height, camera.ToScreen(new(3, 3, 0)).Y, .01f);
        Assert.Equal(camera.View.Min.X, camera.ToWorld(default).X, .001f);
        var place = camera.ToWorld(new(100, 50));
        Assert.Equal(100, camera.ToScreen(place).X, .01f);
        Assert.Equal(50, camera.ToScreen(place).Y, .01f);
        Assert.Equal(0, place.Z);
    }

    [Fact]
    public void The_latest_camera_that_is_awake_is_the_main_one()
    {
        Camera first = new(), second = new();
        second.Object.Active = false;
        using var game = new HeadlessHost(() => new SceneObject(null, [first, second]));
        Assert.Same(first, Camera.Main);
        second.Object.Active = true;
        Assert.Same(second, Camera.Main);
        second.Object.Active = false;
        Assert.Same(first, Camera.Main);
        first.Object.Active = false;
        Assert.Null(Camera.Main);
    }

    // Each size asked for costs another drawing.
    [Fact]
    public void A_growing_picture_is_drawn_for_its_settled_sizes_only()
    {
        var settled = new SettledScale();
        var sizes = new HashSet<float>();
        for (var frame = 1; frame <= 30; frame++) sizes.Add(settled.For(1.1f * frame / 30));
        for (var frame = 0; frame < 30; frame++) sizes.Add(settled.For(.9f));
        Assert.Equal([1, .9f], sizes);
    }

    [Theory]
    [InlineData("#5A3327", 0x5A3327u)]
    [InlineData("5a3327", 0x5A3327u)]
    [InlineData("White", 0xFFFFFFu)]
    [InlineData("#5A33", null)]
    [InlineData("nothing", null)]
    [InlineData("", null)]
    public void Colours_are_read_from_texts(string text, uint? expected)
    {
        Assert.Equal(expected != null, Colour.TryParse(text, out var colour));
        if (expected != null) Assert.Equal(expected, colour.Rgb);
    }
}
