using System.Numerics;
using Engine;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>Texts in every language, weight and size, with outlines, tags and moving letters.</summary>
sealed class Letters : Page
{
    const uint Brown = 0x5A3327, Tan = 0x8A5F4B, Wood = 0x512C22, Leaf = 0x1F5B3F, Water = 0x1B4B82, Berry = 0x6E1A36;

    static readonly string[] _languages =
    [
        "Three eggs, one hummingbird. Blink, and it has hatched.",
        "Drei Eier, ein Kolibri. Einmal blinzeln, schon geschlüpft.",
        "Trois œufs, un colibri. Cligne des yeux : il est déjà né.",
        "Tres huevos, un colibrí. ¿Parpadeas? ¡Ya ha nacido!",
        "Três ovos, um beija-flor. Piscou, nasceu.",
        "Tre uova, un colibrì. Un battito di ciglia ed è già nato.",
        "Drie eieren, één kolibrie. Knipper, en hij is al uit het ei.",
        "Tre æg, én kolibri. Blink, og den er klækket.",
        "Tre ägg, en kolibri. Blinka, så är den kläckt.",
        "Три яйца — один колибрёнок. Моргнёшь — уже вылупился.",
        "三颗蛋，一只蜂鸟。眨眨眼，它就孵出来了。",
        "三顆蛋，一隻蜂鳥。眨眨眼，牠就孵出來了。",
        "たまごが三つ、ハチドリが一羽。まばたきしたら、もう生まれた。",
        "알 세 개, 벌새 한 마리. 눈 깜짝할 사이에 태어났어요.",
    ];

    public override SceneObject Open() => Layers(
    [
        new Camera { Background = 0xFFF0D6 },
        .. _languages.Select((text, i) => Say(text, 17, -620, -340 + i * 30)),

        .. Enumerable.Range(0, 8).Select(i => Say($"{12 + i * 4}", 12 + i * 4, -620 + i * 72, 120 - i * 2)),
        .. Enumerable.Range(0, 8).Select(i => Say($"{12 + i * 4}", 12 + i * 4, -620 + i * 72, 180 - i * 2, 0xFFFFFF, Leaf)),
        Say("Turned", 26, -600, 290, 0xFFFFFF, Wood).Turned(12),
        Say("Larger", 26, -460, 260, 0xFFFFFF, Wood).Turned(0, 1.5f),
        Say("No font has this: \U0010FFFD", 17, -280, 270),

        Say("Bird Market", 36, 30, -344, 0xFFFFFF, Berry),
        Say("Crystals", 22, 300, -334, 0xFFFFFF, Water),
        Say("250", 22, 430, -334, 0xFFFFFF, Leaf),
        Say("128 / 160", 16, 500, -330, 0xFFFFFF, Wood),
        Say("Warm nest", 20, 30, -280),
        Thin("A bird hatches", 15, 160, -276),
        Say("<color=#099EC3><u>Terms of Use</u></color>, <color=red>red <color=#2E8B3D>green</color> red</color>, <b>unknown</b>", 18, 30, -240),
        Say("Costs <sprite=\"icon-coin\" index=0> 250 and <sprite=icon-crystal> 3", 22, 30, -200),

        Moved("Letters on a curve", 34, 180, -90, Berry, Bend),
        Moved("Wave after wave", 30, 490, -90, Water, Wave),
        Moved("One after the other, as if somebody spoke.", 18, 320, -30, Wood, Appear),

        Boxed("A duck walks to and fro. This text wraps where its width ends, even in a-long-chain-of-words.", Side.TopLeft, 30, 50),
        Boxed("In the middle of its place\nstand these lines.", Side.Centre, 230, 50),
        Boxed("On the right, below", Side.BottomRight, 430, 50),
        Fitting("This became smaller, so that all is seen", 12, 30, 190),
        Fitting("This has no room and ends with dots", 0, 330, 190),
    ]);

    static Text Say(string text, float size, float x, float y, uint colour = Brown, uint? ink = null)
    {
        var said = new Text { Content = text, Size = size, Colour = colour, Align = Side.BottomLeft }.Put(x, y + size);
        if (ink is { } outline) said.Outline = outline;
        return said;
    }

    static Text Thin(string text, float size, float x, float y)
    {
        var said = Say(text, size, x, y, Tan);
        said.Thin = true;
        return said;
    }

    static Text Moved(string text, float size, float x, float y, uint ink, LetterMover mover)
    {
        var said = Say(text, size, x, y, 0xFFFFFF, ink);
        (said.Align, said.Letters) = (Side.Centre, mover);
        return said;
    }

    static SceneObject Boxed(string text, Side side, float x, float y)
    {
        var said = Say(text, 16, x, y);
        said.Align = side;
        return Framed(said, 190, 110);
    }

    static SceneObject Fitting(string text, float least, float x, float y)
    {
        var said = Say(text, 22, x, y);
        said.LeastSize = least;
        return Framed(said, 290, 32);
    }

    // On the field, text stands beside its position, depending on its alignment, so the frame must do the same.
    static SceneObject Framed(Text text, float width, float height)
    {
        var place = text.Object.Position;
        var (column, row) = ((int)text.Align % 3, (int)text.Align / 3);
        text.Size(width, height).Object.Position = place + new Vector3(width * column / 2, -height * row / 2, 0) / 102.4f;
        var (low, high) = (new Vector2(place.X, place.Y - height / 102.4f), new Vector2(place.X + width / 102.4f, place.Y));
        var paper = new Shape { Colour = 0xFFFFFF, Points = [low, new(low.X, high.Y), high, low, high, new(high.X, low.Y)] };
        return Layers([paper, text]);
    }

    static void Bend(Span<Letter> letters)
    {
        var (first, last) = (letters[0].Place.X, letters[^1].Place.X);
        foreach (ref var letter in letters)
        {
            var way = (letter.Place.X - first) / (last - first) * 2 - 1;
            letter.Place.Y += 26 * (1 - way * way);
            letter.Angle = -22 * way;
            (letter.Top, letter.Bottom) = (0xFFF3B0, 0xFFC23C);
        }
    }

    static void Wave(Span<Letter> letters)
    {
        for (var i = 0; i < letters.Length; i++) letters[i].Place.Y += 6 * MathF.Sin((float)Clock.Seconds * 5 - i * .6f);
    }

    static void Appear(Span<Letter> letters)
    {
        for (var i = 0; i < letters.Length; i++)
        {
            var share = Math.Clamp((float)(Clock.Seconds % 4) * 20 - i, 0, 1);
            (letters[i].Alpha, letters[i].Scale) = (share, .5f + share / 2);
        }
    }
}

static class Turning
{
    internal static Text Turned(this Text text, float angle, float scale = 1)
    {
        (text.Object.Angles, text.Object.Scale) = (new(0, 0, angle), new(scale));
        return text;
    }
}
