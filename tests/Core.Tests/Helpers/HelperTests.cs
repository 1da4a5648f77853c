/*
 * Tests small helpers that share no code: lists, rectangles, random places and chances, screen
 * shapes, enum descriptions, reflection and scene components. Many assertions run several inputs
 * through one Select and compare the whole row of results, so the expected values stand in the
 * order of the inputs. Random helpers are checked by ranges over many draws from a seeded Chance.
 */
using System.ComponentModel;

namespace Core.Tests.Helpers;

public sealed class HelperTests
{
    enum Bird
    {
        [Description("a small one")] Wren,
        Owl,
    }

    [Fact]
    public void Lists()
    {
        Assert.Equal(7, new[] { 7 }.Random());
        Assert.Equal("source", Assert.Throws<ArgumentNullException>(() => ((int[])null!).Random()).ParamName);
        Assert.StartsWith("Collection 'System.Int32[]' is empty (T: Int32).", Assert.Throws<ArgumentException>(() => Array.Empty<int>().Random()).Message);
        // Index 2 wraps round to "a", -1 leads to the first element, 1 leads to "c", and an empty
        // list gives null.
        Assert.Equal(["a", "a", "c", null], new[] { 2, -1, 1, 0 }.Select((at, i) => (i < 3 ? new[] { "a", "b", "c" } : []).GetNextCircular(at)));
        // The order starts behind the given element, wraps round and leaves that element out: 'b'
        // gives "cda". A list with nothing else in it, as on the next line, keeps its element.
        Assert.Equal(["cda", "abc", "bcd"], new[] { 'b', 'd', 'a' }.Select(last => string.Concat("abcd".ToList().OrderByThread(last))));
        Assert.Equal("a", string.Concat(new List<char> { 'a' }.OrderByThread('a')));
        List<int> numbers = [1, 2, 3, 4, 5];
        Assert.Equal(2, numbers.RemoveAllWithoutOrder(number => number % 2 == 0));
        // A gap is filled from the end of the list instead of moving the rest up, which is why 5
        // stands before 3.
        Assert.Equal("[1,5,3]", numbers.ToElemsString());
        Assert.Equal("[]", Array.Empty<int>().ToElemsString());
        // An even count takes the mean of the middle two, cut towards zero: 2.5 gives 2 and -1.5
        // gives -1. The last list shows that their sum must not overflow an int.
        Assert.Equal([0, 5, 2, -1, int.MaxValue], new int[][] { [], [5], [4, 1, 3, 2], [-1, -2], [int.MaxValue, int.MaxValue] }.Select(list => list.GetMedian()));
        // A key that already exists keeps its value, so "a" stays 1.
        Assert.Equal((1, 3), new Dictionary<string, int> { ["a"] = 1 }.AddRange(new Dictionary<string, int> { ["a"] = 2, ["b"] = 3 }) is var all ? (all["a"], all["b"]) : default);
    }

    /// <summary>
    /// The border is 100 by 100. Inscribe only shrinks, so 50 by 20 keeps scale 1, while
    /// InscribeBySide also enlarges until the first side fits: 100 / 50 = 2.
    /// </summary>
    [Theory]
    [InlineData(50, 20, 1, 2)]
    [InlineData(200, 100, .5f, .5f)]
    [InlineData(100, 10, 1, 1)]
    public void What_is_too_large_shrinks(float width, float height, float scale, float scaleBySide)
    {
        Assert.Equal(scale, MathUtil.RescaleRectByBorders(new(100), new(width, height), MathUtil.ScaleMode.Inscribe));
        Assert.Equal(scaleBySide, MathUtil.RescaleRectByBorders(new(100), new(width, height), MathUtil.ScaleMode.InscribeBySide));
    }

    [Fact]
    public void Places_and_chances()
    {
        Chance.Seed(3);
        for (var i = 0; i < 200; i++)
        {
            // The centre's z of 9 is dropped, since the distance is measured at z 0. The extra
            // .001 allows for rounding.
            Assert.InRange(Vector3.Distance(new(4, 2, 0), MathUtil.GetRandomPointOnCircle(new(4, 2, 9), 3)), 0, 3.001f);
            Assert.Equal(3, Vector3.Distance(new(4, 2, 0), MathUtil.RandomPointOnCircleEdge(new(4, 2, 9), 3)), 1e-3);
            Assert.True(MathUtil.IsPercentsHit(100));
        }
        // One hit in 101 draws would give about 100 here, and the range leaves room for chance. A
        // chance of 0 therefore still hits now and then.
        Assert.InRange(Enumerable.Range(0, 10100).Count(_ => MathUtil.IsPercentsHit(0)), 60, 150);
        Assert.True(Vector3.Distance(new(0, 1, 0), MathUtil.RotateVector(new(1, 0, 5), 90)) < 1e-5f);
        // Relative to the pivot the point is (1, 0). A quarter turn makes that (0, 1), and adding
        // the pivot gives (1, 2).
        Assert.True(Vector3.Distance(new(1, 2, 0), MathUtil.RotatePointAroundPivot(new(2, 1, 0), new(1, 1, 0), new(0, 0, 90))) < 1e-5f);
    }

    /// <summary>
    /// Width comes first, so an upright 4:3 screen has no name, and neither has a shape outside the
    /// list.
    /// </summary>
    [Theory]
    [InlineData(2048, 1536, "4:3")]
    [InlineData(2560, 1600, "16:10")]
    [InlineData(1920, 1080, "16:9")]
    [InlineData(2340, 1080, "")]
    [InlineData(1536, 2048, "")]
    public void Shapes_of_screens(float width, float height, string name) => Assert.Equal(name, ScreenHelper.GetAspectRatio(width, height));

    [Fact]
    public void Classes()
    {
        Assert.Equal(("a small one", "Owl"), (Nuvi.StructExtensions.GetDescription(Bird.Wren), Nuvi.StructExtensions.GetDescription(Bird.Owl)));
        Assert.Contains(typeof(Culler), ReflectionHelper.GetAllDerived<ICuller>());
        // The nested Window in CullingTests also implements this interface, so a single result
        // means that the search does not return it.
        Assert.IsType<CameraCullingHandler>(Assert.Single(ReflectionHelper.GetAllDerivedInstances<ICullingHandler>()));
    }

    [Fact]
    public void A_hidden_component_hides_its_object()
    {
        using var game = new HeadlessHost(() => new SceneObject());
        var part = new ObjectMoveDirection();
        part.Object.Add(new SceneObject(), new SceneObject());
        Scene.AllOpen[0].Root.Add(part);
        Assert.False(part.SetActive(false).Object.Active);
        part.ClearHierarchy();
        // The children are really gone only once a frame has run.
        game.Run();
        Assert.Equal(0, part.Object.Children.Length);
        part.Object.Destroy();
        game.Run();
        // A destroyed component counts as null here, although the reference still points to an
        // object.
        Assert.Equal("component", Assert.Throws<ArgumentNullException>(() => part.SetActive(true)).ParamName);
    }
}
