/*
 * Builds small scenes, runs them in a headless game and compares the world areas of their parts
 * with sums worked out by hand. The static helpers set what the layout words leave open, and
 * Listed turns the result into one line of text that the table of places can state. Later tests
 * change a scene after a first run and often read it at once, so the reading itself must bring the
 * layout up to date. Where no screen size is given, the numbers count on 1280 × 720, with the
 * middle at 640, 360.
 */
using System.Globalization;
using System.Numerics;
using Engine;
using static Engine.Side;
using static Engine.Words;

namespace Engine.Tests;

public sealed class LayoutTests
{
    static SceneObject Block(float width, float height) => Layers([]).Size(width, height);

    /// <summary>A text, which takes the size that its content needs.</summary>
    static Text Words(string text = "two words") => new() { Content = text, Size = 20 };

    // Expected: left, top, width and height of each part, from the upper left corner of a place of 400 × 300.
    public static TheoryData<string, Func<SceneObject>, string> Places => new()
    {
        { "corners, counted inwards", () => Layers([Block(40, 20).At(TopLeft, 5, 6), Block(40, 20).At(TopRight, 5, 6), Block(40, 20).At(BottomRight, 5, 6), Block(40, 20).At(Centre, 5, 6)]),
            "5 6 40 20, 355 6 40 20, 355 274 40 20, 185 146 40 20" },
        { "a filling part less its margins; half a width; a size beside an anchor", () => Layers([Layers([]).Fill(10, 20, 30, 40), Half(), Layers([]).Fill(10).Height(50)]),
            "10 20 360 240, 200 0 200 300, 10 125 380 50" },
        { "a row keeps sizes and stands in the middle", () => Row(10, [Block(50, 40), Block(100, 60)]), "120 130 50 40, 180 120 100 60" },
        { "a row is as high as the place where parts have no height", () => Row(0, [Layers([]).Width(50)]), "175 0 50 300" },
        { "the rest is shared by those that grow", () => Row(10, [Block(50, 40), Layers([]).Grow(), Layers([]).Grow(2)]), "0 130 50 40, 60 0 110 300, 180 0 220 300" },
        { "hidden and free parts leave no gap", () => Row(10, [Block(50, 50), Block(70, 50).Hidden(), Free(Block(20, 20).At(TopLeft)), Block(50, 50)]), "145 125 50 50, 0 0 20 20, 205 125 50 50" },
        { "equal parts", () => Even(10, [Layers([]).Height(30), Layers([]).Height(50), Block(10, 10)]), "0 135 126.7 30, 136.7 125 126.7 50, 331.7 145 10 10" },
        { "a column goes down and is as wide as the place", () => Column(10, [Layers([]).Height(30), Layers([]).Grow(), Block(80, 50)]), "0 0 400 30, 0 40 400 200, 160 250 80 50" },
        { "an aligned column with a border", () => Sided(BottomRight, 20, Column(5, [Block(50, 20).At(Right), Block(50, 20).At(Left)])), "330 235 50 20, 20 260 50 20" },
        { "a grid has cells as large as its largest part", () => Grid(3, 10, [Block(50, 30), Layers([]), Layers([]), Block(20, 50)]), "38.3 105 50 30, 136.7 95 126.7 50, 273.3 95 126.7 50, 53.3 155 20 50" },
        { "a proportion is kept inside the place", () => Layers([Wide(2, Layers([]).Fill()), Wide(.5f, Layers([]).Fill())]), "0 50 400 200, 125 0 150 300" },
        { "a height that follows the width, and the other way round", () => Column(0, [Wide(4, Layers([])), Wide(2, Layers([]).Height(60).At(Left)), Wide(2, Layers([]).Width(50).At(Right))]),
            "0 57.5 400 100, 0 157.5 120 60, 350 217.5 50 25" },
        { "a least size", () => Row(0, [Least(Layers([]).Size(10, 300)), Layers([]).Grow()]), "0 0 90 300, 90 0 310 300" },
        { "too large for the place, it becomes smaller as a whole", () => Fitted(50, Block(600, 200)), "50 100 300 100" },
        { "what fits stays as it is", () => Fitted(50, Block(300, 100)), "50 100 300 100" },
    };

    static SceneObject Half()
    {
        var part = Layers([]);
        part.Rect.AnchorMin = new(.5f, 0);
        return part;
    }

    /// <summary>
    /// A free part is placed by its own anchor and uses neither width nor gap. With one part hidden
    /// and one free, the row counts 50 + 10 + 50 = 110 and begins at (400 − 110) / 2 = 145.
    /// </summary>
    static SceneObject Free(SceneObject part)
    {
        part.Rect.Free = true;
        return part;
    }

    /// <summary>
    /// The column must have a Stack. With BottomRight and a border of 20, the last part of height
    /// 20 begins at 300 − 20 − 20 = 260 and the one above it, after a gap of 5, at 235.
    /// </summary>
    static SceneObject Sided(Side side, float pad, SceneObject column)
    {
        (column.Get<Stack>().Align, column.Get<Stack>().Pad) = (side, pad);
        return column;
    }

    /// <summary>
    /// The proportion is width by height, and the missing side follows from the known one: in a
    /// column 400 wide, 4 gives a height of 100, while a height of 60 with 2 gives a width of 120.
    /// If both sides are open, the largest size that fits is taken.
    /// </summary>
    static SceneObject Wide(float aspect, SceneObject part)
    {
        part.Rect.Aspect = aspect;
        return part;
    }

    /// <summary>
    /// The least width wins over the smaller one that was set: 10 becomes 90, which leaves 310 of
    /// 400 to the growing neighbour.
    /// </summary>
    static SceneObject Least(SceneObject part)
    {
        part.Rect.LeastSize = new(90, 0);
        return part;
    }

    /// <summary>
    /// Growing parts share the rest by weight: 400 less 50 and two gaps of 10 is 330, so weights 1
    /// and 2 get 110 and 220. Three equal parts get (400 − 20) / 3 = 126.7 each.
    /// </summary>
    [Theory]
    [MemberData(nameof(Places))]
    public void Parts_stand_in_their_places(string what, Func<SceneObject> make, string expected)
    {
        var place = make();
        // The outer part of 400 × 300 becomes the parent from whose corner Listed measures.
        using var game = new HeadlessHost(() => new Canvas().Holding([Layers([place]).Size(400, 300)]));
        game.Run();
        Assert.Equal(expected, Listed(place));
        Assert.True(game.Errors.Count == 0, what);
    }

    /// <summary>
    /// The given part needs a parent. World heights grow upwards while the table counts from the
    /// top, so the top is the parent's upper edge less that of the part. Parts that are not active
    /// get no entry.
    /// </summary>
    static string Listed(SceneObject place)
    {
        var corner = place.Parent!.Rect.WorldArea;
        var lines = new List<string>();
        foreach (var part in place.Children)
        {
            if (!part.Active) continue;
            var area = part.Rect.WorldArea;
            lines.Add($"{Round(area.Min.X - corner.Min.X)} {Round(corner.Max.Y - area.Max.Y)} {Round(area.Size.X)} {Round(area.Size.Y)}");
        }
        return string.Join(", ", lines);

        // Adding 0 turns a rounded −0 into 0, which would otherwise print with its sign and fail
        // the comparison.
        static string Round(float length) => (MathF.Round(length, 1) + 0f).ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// The scale is the number of screen pixels to one unit of layout. With 1.5 on 1920 × 1080, the
    /// margin of 24 takes 36 pixels, so the block's upper right corner stands at 1884, 1044 and its
    /// width is 150.
    /// </summary>
    [Theory]
    [InlineData(1280, 720, 1)]
    [InlineData(1920, 1080, 1.5f)]
    [InlineData(1024, 768, 1)]
    [InlineData(960, 600, .9677f)]
    [InlineData(960, 1080, 1)]
    [InlineData(2560, 1080, 1.5f)]
    public void Each_screen_is_filled_at_its_own_scale(int width, int height, float scale)
    {
        var (hud, window) = (Block(100, 50).At(TopRight, 24, 24), Block(950, 640));
        using var game = new HeadlessHost(() => Layers([new Canvas().Holding([hud, Fitted(8, window)])]), width, height);
        game.Run();
        Assert.Equal(width - 24 * scale, hud.Rect.WorldArea.Max.X, .1f);
        Assert.Equal(height - 24 * scale, hud.Rect.WorldArea.Max.Y, .1f);
        Assert.Equal(100 * scale, hud.Rect.WorldArea.Size.X, .1f);
        var area = window.Rect.WorldArea;
        Assert.Equal(950 / 640f, area.Size.X / area.Size.Y, .001f);
        Assert.True(area.Min.X >= 8 * scale - .1f && area.Min.Y >= 8 * scale - .1f);

        // No run follows the new screen size, so reading the area must apply the scale of 1 by
        // itself.
        Screen.Resize(new(1280, 720));
        Assert.Equal(new Vector2(1256, 696), hud.Rect.WorldArea.Max);
    }

    /// <summary>
    /// The row is aligned to the left and so begins at 0, which makes every expected place a plain
    /// sum of the widths before it. The frame takes the text's width plus a margin of 10 on both
    /// sides.
    /// </summary>
    [Fact]
    public void Sizes_can_be_read_right_after_a_change()
    {
        var text = Words();
        var frame = Layers([text.Fill(10)]).At(TopLeft);
        var beside = Block(30, 30);
        var row = Row(0, [frame, beside]);
        row.Get<Stack>().Align = Left;
        using var game = new HeadlessHost(() => new Canvas().Holding([row]));
        game.Run();
        var before = frame.Rect.WorldArea.Size.X;
        Assert.Equal(text.Measure(float.PositiveInfinity).X + 20, before, .1f);

        text.Content = "many more words than before";
        var after = frame.Rect.WorldArea.Size.X;
        Assert.Equal(text.Measure(float.PositiveInfinity).X + 20, after, .1f);
        Assert.True(after > before + 50);
        // A position is the middle of a part; less half its width of 30, it gives the left edge,
        // which must touch the frame.
        Assert.Equal(after, beside.WorldPosition.X - 15, .1f);

        frame.Active = false;
        Assert.Equal(15, beside.WorldPosition.X, .1f);
        frame.Active = true;
        beside.Index = 0;
        Assert.Equal(30, frame.Rect.WorldArea.Min.X, .1f);
        beside.MoveUnder(frame, keepWorldPlace: false);
        Assert.Equal(0, frame.Rect.WorldArea.Min.X, .1f);
    }

    /// <summary>
    /// The height of a text depends on its width, so a new width of the paper must reach the text
    /// before heights are added up. The 30 is the gap of 10 and the block of 20.
    /// </summary>
    [Fact]
    public void A_text_that_wraps_moves_what_stands_below()
    {
        var (text, below) = (Words("A text of several words, too long for one line of a narrow place"), Block(50, 20));
        var column = Column(10, [text, below]);
        column.Get<Stack>().Align = Top;
        var paper = Layers([column]).At(Top).Width(200);
        using var game = new HeadlessHost(() => new Canvas().Holding([paper]));
        game.Run();
        var height = text.Measure(200).Y;
        Assert.True(height > 2 * text.Measure(1000).Y);
        Assert.Equal(height + 30, paper.Rect.WorldArea.Size.Y, .1f);
        paper.Width(1000);
        Assert.Equal(text.Measure(1000).Y + 30, paper.Rect.WorldArea.Size.Y, .1f);
        Assert.Equal(720 - paper.Rect.WorldArea.Size.Y, below.Rect.WorldArea.Min.Y, .1f);
    }

    /// <summary>
    /// Of the 200, the block keeps 40 and the gap takes 10, which leaves 150 to the text. At 1000
    /// the text takes what one line needs and not the whole rest.
    /// </summary>
    [Fact]
    public void In_a_narrow_row_texts_shrink_and_pictures_do_not()
    {
        var (icon, text) = (Block(40, 40), Words("many words that want a long line"));
        var row = Row(10, [icon, text]);
        using var game = new HeadlessHost(() => new Canvas().Holding([Layers([row]).Size(200, 60)]));
        game.Run();
        Assert.Equal("0 10 40 40, 50 0 150 60", Listed(row));
        row.Parent!.Width(1000);
        Assert.Equal(text.Measure().X, text.Object.Rect.WorldArea.Size.X, .1f);
    }

    /// <summary>
    /// The part's own position is added to the place from the layout. When the first part grows to
    /// 90, the row begins at 570 and the second reaches from 660 to 710, middle 685; its shift
    /// lifts it from 360 to 400. Mirrored by a negative scale, its area still has a positive size
    /// and holds the point 700, 400.
    /// </summary>
    [Fact]
    public void A_moved_turned_or_shrunken_part_stays_so_when_its_layout_changes()
    {
        var (first, second) = (Block(50, 50), Block(50, 50));
        using var game = new HeadlessHost(() => new Canvas().Holding([Row(0, [first, second])]));
        game.Run();
        second.Position = new(0, 40, 0);
        second.Scale = new(0, 0, 1);
        first.Size(90, 50);
        Assert.Equal(new Vector3(640 + 45, 400, 0), second.WorldPosition);
        Assert.Equal(default, second.Rect.WorldArea.Size);
        second.Scale = new(-1, 1, 1);
        Assert.Equal(new Vector2(50), second.Rect.WorldArea.Size);
        Assert.True(second.Rect.Contains(new(700, 400)));
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// The counts are taken after a first run, in which the layout has work to do. The new text
    /// lies one row deeper than the counting layout, so its change must travel upwards, yet cause
    /// one arrangement and no more.
    /// </summary>
    [Fact]
    public void A_clean_layout_measures_and_arranges_nothing()
    {
        var counting = new Counting();
        var (text, beside) = (Words(), Block(10, 10));
        using var game = new HeadlessHost(() => new Canvas().Holding([new SceneObject(counting, [Row(0, [Block(10, 10), text])]).Size(300, 100), beside]));
        game.Run(.2f);
        var (measured, arranged) = (counting.Measured, counting.Arranged);
        game.Run(1);
        Layout.Rebuild(beside);
        Assert.Equal((measured, arranged), (counting.Measured, counting.Arranged));
        text.Content = "another";
        game.Run();
        Assert.Equal(arranged + 1, counting.Arranged);
    }

    /// <summary>
    /// Three blocks of 50 begin at 565, so the last has its middle at 690 and keeps it while the
    /// Stack is off. Switched on again, the row is 50 + 70 = 120 wide and begins at 580, which puts
    /// that middle at 630 + 35 = 665.
    /// </summary>
    [Fact]
    public void A_layout_that_is_switched_off_leaves_its_parts_where_they_stand()
    {
        var (first, last) = (Block(50, 50), Block(50, 50));
        var row = Row(0, [first, Block(50, 50), last]);
        using var game = new HeadlessHost(() => new Canvas().Holding([row]));
        game.Run();
        row.Get<Stack>().Enabled = false;
        first.Active = false;
        last.Size(70, 50);
        Assert.Equal(690, last.WorldPosition.X);
        row.Get<Stack>().Enabled = true;
        Assert.Equal(665, last.WorldPosition.X);
        Assert.Equal(70, last.Rect.WorldArea.Size.X);
    }

    [Fact]
    public void A_picture_without_a_size_takes_that_of_its_sprite()
    {
        var picture = new Picture { Sprite = new("icon-coin") };
        using var game = new HeadlessHost(() => new Canvas().Holding([picture.At(Left)]));
        game.Run();
        Assert.Equal(new Sprite("icon-coin").Size, picture.Object.Rect.WorldArea.Size);
        picture.Sprite = new("chest-1");
        Assert.Equal(new Sprite("chest-1").Size, picture.Object.Rect.WorldArea.Size);
    }

    [Fact]
    public void A_layout_that_never_settles_is_logged_and_the_game_goes_on()
    {
        using var game = new HeadlessHost(() => new Canvas().Holding([new SceneObject(new Restless(), [Block(5, 5)])]));
        game.Run();
        Assert.Contains("again and again", Assert.Single(game.Errors));
    }

    sealed class Restless : Layout
    {
        protected internal override Vector2 Natural(float width) => default;
        /// <summary>
        /// Changing the gap during an arrangement calls for the next one, so the engine has to
        /// break the circle itself.
        /// </summary>
        protected internal override void Arrange(Box area) => Gap++;
    }

    sealed class Counting : Layout
    {
        internal int Measured, Arranged;

        protected internal override Vector2 Natural(float width)
        {
            Measured++;
            return Parts[0].Rect.Measure(width);
        }

        protected internal override void Arrange(Box area)
        {
            Arranged++;
            Place(Parts[0], area);
        }
    }

    /// <summary>
    /// Showing fewer copies keeps the others as inactive children. After one is destroyed, Show(2)
    /// makes a fourth for the free first place, so four were made and three are in the row.
    /// </summary>
    [Fact]
    public void A_pool_shows_copies_in_order_and_keeps_them()
    {
        var made = 0;
        var row = Row(0, []);
        var pool = Pool(row, () => new Card(++made));
        using var game = new HeadlessHost(() => new Canvas().Holding([row]));
        pool.Show(3);
        game.Run();
        Assert.Equal((3, 3), (made, row.Children.Length));
        Assert.True(pool[0].Object.WorldPosition.X < pool[1].Object.WorldPosition.X);
        Assert.Equal(640, pool[1].Object.WorldPosition.X);

        pool.Show(1);
        Assert.Equal(640, pool[0].Object.WorldPosition.X);
        Assert.False(pool[2].Object.IsAwake);
        pool[0].Object.Destroy();
        game.Run();
        pool.Show(2);
        Assert.Equal((4, 3), (made, row.Children.Length));
        Assert.Same(pool[0].Object, row.Children[0]);
        Assert.Equal(4, pool[0].Number);
    }

    sealed class Card : Component
    {
        internal Card(int number) { Number = number; Build(Block(50, 50)); }
        internal int Number { get; }
    }
}
