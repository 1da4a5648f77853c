using AnchoredSide = Qel.Vo.ScreenHelper.AnchoredSide;

namespace Game.Tests.Ui;

/// <summary>Interface parts that adapt to the screen and to their content.</summary>
public sealed class LayoutHelperTests : IDisposable
{
    readonly SceneObject _place = new(new Canvas());
    readonly HeadlessHost _game;

    public LayoutHelperTests() => _game = new(() => _place);

    public void Dispose()
    {
        ScreenHelper.DeviceArea = null;
        Assert.Empty(_game.Errors);
        _game.Dispose();
    }

    [Fact]
    public void Nothing_stands_behind_a_notch_however_often_the_screen_turns()
    {
        SceneObject all = Layers([]), foot = Layers([]), right = Layers([]).Size(100, 100);
        _place.Add(all.With(new SafeAreaOffset()), foot.With(new SafeAreaOffset(AnchoredSide.Bottom)), right.At(Side.Right).With(new SafeAreaSide(AnchoredSide.Right)));
        ScreenHelper.DeviceArea = new(new(100, 50), new(1200, 720));
        for (var i = 0; i < 2; i++) new ScreenOrientationChangeEvent().Invoke();
        Assert.Equal(new Box(new(100, 0), new(1200, 720)), all.Rect.WorldArea);
        Assert.Equal(new Box(new(0, 50), new(1280, 720)), foot.Rect.WorldArea);
        Assert.Equal(1200, right.Rect.WorldArea.Max.X);
    }

    [Fact]
    public void A_tree_of_panels_is_fitted_from_its_leaves_upwards()
    {
        List<string> order = [];
        var text = new Text { Content = "A longer text than before", Size = 20 };
        Noted leaf = new("leaf", order), middle = new("middle", order), other = new("other", order), root = new("root", order);
        _place.Add(Row(0, [Row(0, [Row(0, [text]).With(leaf)]).With(middle), Row(0, []).With(other)]).Size(5, 5).With(root));
        ResizeTree.ForceRebuildCachedTree(root);
        Assert.Equal("other root leaf middle root", string.Join(' ', order));
        Assert.Equal(text.Measure().X, root.Object.Rect.WorldArea.Size.X, .5f);
    }

    [Fact]
    public void What_is_not_needed_yet_keeps_its_place_unseen()
    {
        var gate = new OnboardingUIConditionBase();
        _place.Add(Layers([]).With(gate));
        gate.UpdateUIElementState(false);
        Assert.True(gate.Object.IsAwake);
        Assert.Equal((0, false, false), gate.Object.Find<CanvasGroup>() is { } group ? (group.Alpha, group.Interactable, group.BlocksTouches) : default);
    }

    [Theory]
    [InlineData(1280, 960, 1, 4 / 3f)]
    [InlineData(1280, 960, 0, 1)]
    [InlineData(2560, 1080, 1, 1.5f)]
    public void On_a_tablet_the_interface_follows_the_chosen_side(float width, float height, float match, float scale)
    {
        _place.Attach(new CanvasScaleHelper(match));
        _game.Resize(width, height);
        Assert.Equal(scale, Screen.Scale, .001f);
    }

    [Fact]
    public void A_row_brings_a_place_into_the_middle_until_it_is_touched()
    {
        var cards = Enumerable.Range(0, 20).Select(_ => Layers([]).Size(200, 200)).ToArray();
        var scroll = Scroll(Row(0, cards)).Fill();
        ScrollViewHorizontalAnimation mover = new(scroll);
        _place.Add(scroll.With(mover));
        _game.Run();
        mover.PlayAnimation(cards[8].WorldPosition.X);
        _game.Run(1.2f);
        Assert.Equal(640, cards[8].WorldPosition.X, 1f);
        mover.PlayAnimation(cards[12].WorldPosition.X);
        _game.Run(.2f);
        _game.Tap(scroll);
        var stopped = cards[12].WorldPosition.X;
        _game.Run(1);
        Assert.Equal(stopped, cards[12].WorldPosition.X);
    }

    [Theory]
    [InlineData(5, 10, 1, .75f)]
    [InlineData(15, 10, 1, .75f)]
    [InlineData(1, 8, 4, .75f)]
    public void A_guessed_download_slows_down_and_begins_anew(float seconds, float size, float speed, float share) =>
        Assert.Equal(share, FakeDownloadProgress.GetPercentage(seconds, size, speed), .001f);

    sealed class Noted : ResizeNode
    {
        readonly string _name;
        readonly List<string> _order;

        internal Noted(string name, List<string> order) => (_name, _order, _horizontalFit, _verticalFit) = (name, order, FitMode.PreferredSize, FitMode.PreferredSize);

        protected override void OnNodeResized() => _order.Add(_name);
    }
}
