using Engine;

namespace Engine.Tests;

public sealed class StoreTests
{
    record Theme(string Colour);
    sealed record DarkTheme() : Theme("black");
    sealed class Shop : Component;

    [Fact]
    public async Task One_path_holds_several_types_shared_or_as_copies()
    {
        Store.Add<Theme>(new Dictionary<string, Func<Theme>> { ["Slot Reward/Theme"] = () => new DarkTheme(), ["broken"] = () => throw new InvalidOperationException("no paint") });
        Store.Add<Shop>(new Dictionary<string, Func<Shop>> { ["Slot Reward/Theme"] = () => new Shop() });

        Assert.Same(Store.Find<Theme>("Slot Reward/Theme"), await Store.FindLater<Theme>("Slot Reward/Theme"));
        Assert.NotSame(Store.New<Theme>("Slot Reward/Theme"), Store.New<Theme>("Slot Reward/Theme"));
        Assert.Equal("black", Store.Find<DarkTheme>("Slot Reward/Theme")!.Colour);
        Assert.NotNull(Store.New<SceneObject>("Slot Reward/Theme")!.Find<Shop>());
        Assert.Null(Store.Find<Theme>("slot reward/theme"));
        Assert.False(Store.Has<Container>("Slot Reward/Theme"));

        using var game = new HeadlessHost(() => new SceneObject());
        Assert.Null(Store.Find<Theme>("broken"));
        Assert.Null(Store.Find<Theme>("broken"));
        Assert.Contains("\"broken\" could not be made: no paint", Assert.Single(game.Errors));
    }

    [Fact]
    public void Files_are_found_in_the_content_folder_and_nowhere_else()
    {
        Assert.Contains("instrument", Store.Find<string>("sounds/sounds"));
        Assert.NotEmpty(Store.Find<byte[]>("art/bird.svg")!);
        Assert.Equal("bird", Store.Find<Sprite>("bird").Name);
        Assert.True(Store.Has<Sound>("ButtonClick"));
        Assert.False(Store.Has<Sound>("ButtonClic"));
        Assert.False(Store.Has<Sprite>("brid"));
        Assert.Null(Store.Find<string>("../Engine.dll"));
        Assert.Null(Store.Find<string>("/etc/hostname"));
    }
}
