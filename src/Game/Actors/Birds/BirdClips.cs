namespace Qel.Vo;

/// <summary>All clips for birds: those of ArtClips, and small ones for transitions and pauses.</summary>
static class BirdClips
{
    static readonly PuppetPart _all = new("all"), _torso = new("torso"), _head = new("head"), _wing = new("wing"), _tail = new("tail"), _crest = new("crest"),
        _scarf = new("scarf"), _wattle = new("wattle"), _lids = new("lids"), _legNear = new("leg-near"), _legFar = new("leg-far"), _shadow = new("shadow");

    internal static IReadOnlyDictionary<string, Func<PuppetClip>> All { get; } = new Dictionary<string, Func<PuppetClip>>(ArtClips.Birds)
    {
        ["ready"] = Ready, ["hop"] = Hop, ["shake"] = Shake, ["preen"] = Preen, ["scratch"] = Scratch, ["give"] = Give,
    };

    // Leaning back slightly before the first step.
    static PuppetClip Ready() => new(.16, [
        _torso.Turn(0, (-6, .1), (3, .16)), _torso.ScaleY(1, (.93, .09), (1.02, .16)),
        _head.MoveY(0, (5, .09), (-2, .16)), _head.Turn(0, (5, .09), (-3, .16)),
        _tail.Turn(0, (9, .12), (-3, .16)), _crest.Turn(0, (6, .12)),
    ]);

    // A hop while the bird turns round.
    static PuppetClip Hop() => new(.22, [
        _all.MoveY((0, .03), (-17, .1), (0, .18)),
        _torso.ScaleY(1, (.92, .03), (1.06, .1), (.93, .18), (1, .22)),
        _head.MoveY(0, (3, .03), (-4, .12), (5, .19), (0, .22)),
        _wing.Turn(0, (24, .1), (0, .2)), _tail.Turn(0, (-9, .1), (7, .19), (0, .22)),
        _legNear.Turn((0, .03), (14, .1), (0, .18)), _legFar.Turn((0, .03), (-10, .1), (0, .18)),
        _shadow.Scale((1, .03), (.9, .1), (1, .18)),
    ]);

    // Fluffing up and shaking water and dust out of the feathers.
    static PuppetClip Shake() => new(1.05, [
        _torso.ScaleX(1, (1.09, .18), (1.09, .68), (.98, .86), (1, 1)), _torso.ScaleY(1, (.93, .14), (1.05, .24), (1.04, .68), (.97, .84), (1, 1)),
        _torso.Turn((0, .16), (5, .22), (-6, .29), (6, .36), (-6, .43), (5, .5), (-4, .57), (3, .64), (0, .74)),
        _head.Turn((0, .2), (-13, .26), (14, .33), (-14, .4), (13, .47), (-11, .54), (8, .61), (-4, .68), (0, .78)), _head.MoveY(0, (6, .14), (2, .24), (2, .66), (-3, .82), (0, .96)),
        _wing.Turn(0, (26, .2), (8, .27), (28, .34), (8, .41), (28, .48), (8, .55), (22, .62), (-4, .8), (0, .94)), _wing.ScaleX(1, (1.15, .2), (1.15, .62), (1, .8)),
        _tail.Turn((0, .2), (14, .27), (-14, .34), (14, .41), (-14, .48), (13, .55), (-10, .62), (7, .69), (-5, .77), (0, .9)),
        _crest.Turn((0, .22), (18, .29), (-20, .36), (20, .43), (-18, .5), (14, .57), (-9, .65), (5, .74), (0, .86)),
        _wattle.Turn((0, .22), (24, .29), (-24, .36), (24, .43), (-22, .5), (16, .57), (-10, .65), (0, .8)),
        _scarf.Turn((0, .22), (16, .29), (-14, .36), (16, .43), (-14, .5), (12, .57), (0, .76)),
        _lids.Shown(0, (1, .18), (0, .72)),
    ]);

    // Nibbling at the breast feathers.
    static PuppetClip Preen() => new(1.9, [
        _head.Turn(0, (-6, .14), (34, .4), (27, .52), (36, .64), (28, .76), (37, .88), (29, 1), (36, 1.12), (30, 1.3), (-8, 1.6), (0, 1.8)),
        _head.MoveX(0, (-8, .4), (-4, .52), (-10, .64), (-5, .76), (-11, .88), (-5, 1), (-10, 1.12), (0, 1.5)),
        _head.MoveY(0, (-3, .14), (15, .4), (11, .52), (17, .64), (12, .76), (18, .88), (12, 1), (16, 1.12), (12, 1.3), (-4, 1.6), (0, 1.8)),
        _torso.Turn(0, (-3, .4), (-3, 1.3), (0, 1.6)), _torso.ScaleX(1, (1.05, .45), (1.05, 1.2), (1, 1.5)),
        _wing.Turn(0, (16, .45), (12, .7), (17, .95), (14, 1.25), (-4, 1.55), (0, 1.75)),
        _crest.Turn(0, (8, .4), (3, .64), (9, .88), (4, 1.12), (-8, 1.62), (0, 1.85)), _wattle.Turn(0, (-26, .42), (-18, .7), (-26, 1), (14, 1.6), (0, 1.85)),
        _tail.Turn(0, (-7, .45), (-5, 1.25), (6, 1.62), (0, 1.85)),
        _lids.Shown(0, (1, .36), (0, 1.34), (1, 1.5), (0, 1.58)),
    ]);

    // Scraping the ground with one foot, and looking for food there.
    static PuppetClip Scratch() => new(1.5, [
        _torso.Turn(0, (-5, .12), (9, .24), (9, .66), (16, .9), (16, 1.15), (0, 1.4)), _torso.MoveY(0, (-3, .24), (-3, .62), (0, .8)),
        _head.Turn(0, (-8, .14), (-10, .6), (18, .9), (12, 1), (18, 1.1), (0, 1.42)), _head.MoveY(0, (-4, .2), (-4, .6), (12, .9), (12, 1.12), (0, 1.4)), _head.MoveX((0, .66), (9, .9), (9, 1.12), (0, 1.35)),
        _legNear.MoveX(0, (16, .22), (-14, .32), (14, .42), (-16, .52), (0, .68)), _legNear.MoveY(0, (-10, .2), (0, .26), (0, .32), (-9, .38), (0, .44), (0, .52), (-5, .6), (0, .68)),
        _legNear.Turn(0, (-20, .22), (24, .32), (-18, .42), (26, .52), (0, .68)),
        _tail.Turn(0, (10, .2), (-8, .32), (9, .42), (-8, .54), (-14, .92), (0, 1.4)), _wing.Turn(0, (9, .24), (3, .32), (9, .42), (0, .7)),
        _crest.Turn(0, (6, .3), (-6, .44), (10, .92), (0, 1.35)), _wattle.Turn(0, (10, .3), (-10, .44), (-20, .92), (0, 1.4)),
    ]);

    // Laying something down with a swing of the head.
    static PuppetClip Give() => new(.5, [
        _torso.Turn(0, (-9, .12), (20, .24), (16, .3), (0, .46)), _torso.ScaleY(1, (1.04, .12), (.95, .25), (1, .42)),
        _head.Turn(0, (-15, .13), (14, .25), (8, .32), (0, .46)), _head.MoveX(0, (-6, .12), (9, .25), (0, .44)),
        _tail.Turn(0, (-8, .14), (14, .28), (-5, .4), (0, .5)), _wing.Turn(0, (12, .13), (-10, .26), (0, .44)), _crest.Turn(0, (10, .16), (-14, .28), (0, .48)),
    ]);
}
