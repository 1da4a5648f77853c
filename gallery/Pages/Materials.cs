/*
 * Shows twelve materials in a grid, each worn by the same three sprites with its name below. Open
 * builds everything once and gives the figures their Material objects. The Moving component, which
 * sits in the page beside the camera, then rewrites the values of its own five materials on each
 * frame. Nothing touches the figures again: they hold the same instances, so the change shows on
 * them.
 */
using Engine;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>The same three things in each material, some of which change over time.</summary>
sealed class Materials : Page
{
    static readonly string[] _things = ["flower-bush-4", "toucan-3", "chest-3"];

    public override SceneObject Open()
    {
        Drawing.Layers = [""];
        Drawing.GroundLayer = null;
        var clock = new Moving();
        var page = Layers([new Camera { Size = 360 / 51.2f, Background = 0xBCE26B }, clock]);
        Material[] looks =
        [
            Material.Common, Material.Grey, Material.Gold, new("night") { Tint = 0x5A6BC8, TintShare = .8f },
            new("flat") { Flat = 0xFFF1D6, Flatness = .8f }, new("glass") { Alpha = .45f }, clock.Dissolving, clock.Healing,
            clock.Shining, clock.Glowing, clock.Fading, new("lamp") { Tint = 0x27336B, Mask = new("reveal-1") },
        ];
        for (var i = 0; i < looks.Length; i++)
        {
            // Four to a row: i = 5 is column 1, row 1, which gives x = -295 and y = 50.
            var (x, y) = (i % 4 * 590 - 885, i / 4 * 440 - 390);
            for (var j = 0; j < _things.Length; j++)
                page.Add(new SceneObject(new SortingGroup(), [new Figure { Sprite = new(_things[j]), Material = looks[i] }.Put(0, 0)]).Put(x + (j - 1) * 165, y));
            page.Add(new Text { Content = looks[i].Name, Size = 40, Colour = 0x5A3327 }.Put(x, y + 110));
        }
        return page;
    }

    /// <summary>Changes materials; each change shows on everything that uses them.</summary>
    sealed class Moving : Component, IFrame
    {
        public readonly Material Dissolving = new("dissolving") { Mask = new("reveal-2") };
        public readonly Material Healing = new("revealed, grey") { Mask = new("reveal-3"), Greyness = 1 };
        public readonly Material Shining = new("shining"), Glowing = new("glowing"), Fading = new("losing colour");

        public void OnFrame()
        {
            // Climbs from 0 to 1 in 2.5 real seconds, then starts over; at 4 seconds it is .6.
            var part = (float)(Clock.RealSeconds / 2.5 % 1);
            Dissolving.Reveal = 1 - part;
            Healing.Reveal = part;
            Shining.Shine = part * 2 - 1;
            // Half a sine wave is 0 at both ends, so the glow doesn't jump when part falls back to
            // 0.
            Glowing.Glow = MathF.Sin(part * MathF.PI) * .6f;
            Fading.Greyness = part;
        }
    }
}
