/*
 * Builds the glowing mark and four edges of one tile, with the animation that Activate plays.
 */
namespace Qel.Vo;

partial class UncloudFX
{
    const string Shine = "Shine";

    // In the order of Directions4.
    readonly Figure[] _borders = [Side("up-left"), Side("up-right"), Side("low-left"), Side("low-right")];
    readonly Animator _animator = new();

    internal UncloudFX()
    {
        var mark = new Figure { Sprite = Art.tile_mark, Layer = SortingLayers.Healing, Alpha = 0 };
        Build(new SceneObject(null, [mark, .. _borders.Select(side => side.Object)]).With(_animator));
        // The mark peaks at .12 seconds and is gone at .6. The edges stay full until 1 and fade by
        // 1.6, when OnAnimationEnd returns the effect to its pool.
        _animator[Shine] = () =>
        [
            mark.Fade(0, (.9, .12), (.75, .3), (0, .6)),
            .. _borders.Select(side => side.Fade(0, (1, .12), (1, 1), (0, 1.6))),
            Call(1.6, OnAnimationEnd),
        ];
    }

    static Figure Side(string part) => new() { Sprite = Art.land_edge, Part = part, Layer = SortingLayers.Healing, Alpha = 0 };
}
