using Engine;
using Qel.Vo;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>The same pictures at three sizes, each drawn sharp; palettes, hidden parts, the stand-in for a missing picture, and a puppet in a window.</summary>
sealed class Sizes : Page
{
    public override SceneObject Open() => Layers(
    [
        new Camera { Background = 0xA9D75A, Size = 5 },
        .. At(-600, .4f), .. At(-260, 1), .. At(360, 1.8f),
        new Figure { Sprite = new Sprite("truck") }.Put(-620, 420, .7f),
        new Figure { Sprite = new Sprite("truck").In("#trader{display:none}") }.Put(-380, 420, .7f),
        new Figure { Sprite = new Sprite("islet").In("winter") }.Put(-140, 400, .7f),
        new Figure { Sprite = new Sprite("mushroom"), Part = "cap" }.Put(20, 420),
        new Figure { Sprite = new("no-such-picture") }.Put(160, 420),
        new Canvas().Holding([new Picture { Sprite = new("ui-card"), Slice = 32 }.Size(220, 230).Holding([
            Small(new Puppet { Sprite = new("penguin-4"), Clip = ArtClips.Birds["happy"] }).At(Side.Centre, 0, 0),
        ]).At(Side.BottomRight, 40, 30)]),
    ]);

    static IEnumerable<SceneObject> At(float x, float scale) =>
    [
        new Figure { Sprite = new("chest-4") }.Put(x - 130 * scale, 40 * scale, scale),
        new Puppet { Sprite = new("toucan-4") }.Put(x + 110 * scale, 40 * scale, scale),
    ];

    static Puppet Small(Puppet puppet)
    {
        puppet.Object.Scale = new(.6f);
        return puppet;
    }
}
