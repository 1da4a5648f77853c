using Gaming.ClientUtilities;
using Gaming.Facade;
using LocalServices.Cloud;

namespace Game.Tests.Ui;

/// <summary>What stands round the field, in the real places.</summary>
public sealed class HudTests : IDisposable
{
    readonly string _before = App.Folder;
    readonly HeadlessHost _game;

    public HudTests()
    {
        App.Folder = Directory.CreateTempSubdirectory().FullName;
        HttpTransport.Answers = new CloudAnswers(Path.Combine(App.Folder, "cloud"));
        RemoteSaveManager.Services = new GamingServicesV1();
        PlayerProfile.Instance = null!;
        _game = new(() => new FieldHost());
        Assert.True(_game.RunUntil(() => FieldHost.IsPlayable, 60));
    }

    static GameSceneUI Hud => Scene.First<GameSceneUI>()!;
    static ResourcesModel Purse => PlayerProfile.Instance.ResourcesModel;

    public void Dispose()
    {
        _game.Dispose();
        PlayerProfile.Instance.ReleaseInstance();
        GameLevelManager.Reset();
        HttpTransport.Answers = null;
        Directory.Delete(App.Folder, recursive: true);
        App.Folder = _before;
    }

    static string Shown(ResourceType resource) => Scene.First<ResourceCountersPanel>()!.GetResourceItem(resource)!._text!.Content;

    [Fact]
    public void Each_kind_of_place_has_its_counters()
    {
        var home = Scene.First<ResourceCountersPanel>()!.HomeCounters;
        Assert.All(home, counter => Assert.True(counter.IsAwake));
        var way = FieldHost.GoTo(1);
        Assert.True(_game.RunUntil(() => way.IsCompleted, 60));
        Assert.All(Scene.First<ResourceCountersPanel>()!.HomeCounters, counter => Assert.False(counter.IsAwake));
        Assert.True(Scene.First<FakeCrystalCounter>()!.Object.IsAwake);
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void Counters_run_down_at_once_and_up_when_things_have_flown_there()
    {
        Purse[ResourceType.Coin] = 0;
        Purse.AddResource(new(ResourceType.Coin, 50));
        AnimationBuilder.Instance!.NewAnimationSequence().Append(AnimationBuilder.Instance.AnimateResource(new(ResourceType.Coin)));
        _game.Run(.5f);
        Assert.NotEqual("50", Shown(ResourceType.Coin));
        _game.Run(3);
        Assert.Equal("50", Shown(ResourceType.Coin));
        Purse.SubtractResource(ResourceType.Coin, 30);
        _game.Run(1.5f);
        Assert.Equal("20", Shown(ResourceType.Coin));
        Assert.Empty(_game.Errors);
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1024, 768)]
    [InlineData(960, 1080)]
    [InlineData(960, 600)]
    [InlineData(2560, 1080)]
    public void Nothing_at_the_top_leaves_the_window_or_covers_its_neighbour(int width, int height)
    {
        PlayerProfile.Instance.CampModel.OpenedTileGroups.Add(3);
        new OnboardingUIConditionUpdateEvent(false).Invoke();
        _game.Resize(width, height);
        _game.Run(.2f);
        SceneObject[] parts = [Scene.First<XPRadialBar>()!, .. Scene.First<ResourceCountersPanel>()!.Object.Children];
        var before = 0f;
        foreach (var area in parts.Select(part => part.Rect.WorldArea))
        {
            Assert.InRange(area.Min.X, before - 1, width);
            Assert.InRange(area.Max.Y, 0, height);
            before = area.Max.X;
        }
        Assert.InRange(before, 0, width);
        Assert.True(Hud.IsShown);
    }
}
