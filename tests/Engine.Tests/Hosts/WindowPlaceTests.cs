/*
 * Checks how WindowPlace.On turns the present screens and the place last left into the place where
 * a window opens, and how a place is read back from a file. A place is kept if it lies wholly on
 * the screens; failing that, its size is centred on a screen with room to spare, and failing that,
 * the start size is used. IsFull outlasts even the last step.
 */
namespace Engine.Tests.Hosts;

public sealed class WindowPlaceTests
{
    /// <summary>
    /// _cases reads these boxes while it is initialised, and static fields are initialised in the
    /// order of the text, so they must stay above it.
    /// </summary>
    static readonly Box _small = At(0, 0, 1280, 720), _laptop = At(0, 0, 1366, 768), _usual = At(0, 0, 1920, 1080), _large = At(0, 0, 3840, 2160);
    static readonly Box _right = At(1920, 0, 1280, 1024), _above = At(0, -1440, 2560, 1440);

    /// <summary>
    /// Centring halves what is left over: 1280 by 720 on 1920 by 1080 opens at (1920 - 1280) / 2 =
    /// 320 and (1080 - 720) / 2 = 180. On the screen that begins at 1920, a width of 1000 opens at
    /// 1920 + (1280 - 1000) / 2 = 2060.
    /// </summary>
    static readonly Dictionary<string, (Box[] Screens, WindowPlace? Left, WindowPlace Opens)> _cases = new()
    {
        ["first start"] = ([_usual, _right], null, new(320, 180, 1280, 720)),
        ["first start on a large screen"] = ([_large], null, new(640, 360, 2560, 1440)),
        ["first start on a small screen"] = ([_laptop], null, new(43, 24, 1280, 720, IsMaximised: true)),
        ["first start on a tiny screen"] = ([At(0, 0, 1024, 600)], null, new(0, 0, 1024, 600, IsMaximised: true)),
        ["as it was left"] = ([_usual], new(100, 60, 1500, 900), new(100, 60, 1500, 900)),
        ["maximised and full"] = ([_usual], new(100, 60, 1500, 900, true, true), new(100, 60, 1500, 900, true, true)),
        ["on the second screen"] = ([_usual, _right], new(1930, 40, 1000, 700), new(1930, 40, 1000, 700)),
        ["above the main screen"] = ([_usual, _above], new(900, -1000, 1400, 800, IsFull: true), new(900, -1000, 1400, 800, IsFull: true)),
        ["its screen is gone"] = ([_usual], new(1930, 40, 1000, 700), new(460, 190, 1000, 700)),
        ["its screen is gone, and no other has room"] = ([_laptop], new(900, -1000, 1400, 800, IsFull: true), new(43, 24, 1280, 720, true, true)),
        ["its frame would lie outside"] = ([_usual], new(2000, 500, 1920, 1080), new(320, 180, 1280, 720)),
        ["half outside"] = ([_usual, _right], new(2800, 300, 1000, 700), new(2060, 162, 1000, 700)),
        ["filling a screen without frames"] = ([_small], new(0, 0, 1280, 720), new(0, 0, 1280, 720)),
        ["far away"] = ([_usual], new(int.MaxValue, int.MinValue, int.MaxValue, 700), new(320, 180, 1280, 720)),
    };

    public static TheoryData<string> Cases => [.. _cases.Keys];

    [Theory]
    [MemberData(nameof(Cases))]
    public void A_window_reopens_at_its_place_if_all_of_it_is_visible(string name) => Assert.Equal(_cases[name].Opens, WindowPlace.On(_cases[name].Screens, _cases[name].Left));

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("""{"X":100,"Y":60,"Wid""")]
    [InlineData("""{"X":100,"Y":60}""")]
    [InlineData("""{"X":0,"Y":0,"Width":-1280,"Height":720}""")]
    [InlineData("""{"X":0,"Y":0,"Width":1e99,"Height":720}""")]
    public void A_damaged_window_file_is_ignored(string text)
    {
        var file = Path.GetTempFileName();
        var place = new WindowPlace(-5, 60, 1500, 900, IsFull: true);
        place.Write(file);
        Assert.Equal(place, WindowPlace.Read(file));

        // Each text must give null instead of an exception, even where the JSON is sound but the
        // width is missing, negative or out of range.
        File.WriteAllText(file, text);
        Assert.Null(WindowPlace.Read(file));
        File.Delete(file);
        Assert.Null(WindowPlace.Read(file));
    }

    static Box At(float x, float y, float width, float height) => new(new(x, y), new(x + width, y + height));
}
