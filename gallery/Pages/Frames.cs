using Engine;
using Qel.Vo;
using Qel.Vo.UI;
using static Engine.Side;
using static Engine.Words;
using static Qel.Vo.Look;

namespace Gallery.Pages;

/// <summary>Pictures, canvas groups and masks; puppets and particles in windows; bubbles over the field.</summary>
sealed class Frames : Page
{
    public override SceneObject Open()
    {
        var (birds, fading) = (List(), new CanvasGroup());
        return Layers([
            new Camera { Background = 0x9CCB6B, Size = 6 },
            Bird("duck-3", -700), Bird("owl-2", -400), Bird("toucan-3", -100),
            new Canvas().Holding([
                Column(16, [
                    Row(12, [.. new[] { Left, Right, Top, Bottom, Centre }.Select(side => Filling(new("icon-coin"), side))]),
                    Row(12, [.. new[] { Left, Bottom, Centre }.Select(side => Filling(new("ui-card-gold"), side, 32).Size(96, 120))]),
                    Row(12, [.. new[] { 60f, 120f, 260f }.Select(width => Button("Go").Size(width, width / 2))]),
                ]).At(TopLeft, 24, 24).Size(520, 420),
                Box([birds]).At(TopRight, 24, 24).Size(660, 210),
                Layers([Box([List()])]).At(TopRight, 24, 250).Size(660, 210).With(fading, new Breathing { Group = fading }),
            ]),
        ]);
    }

    // A picture that fills like a clock, a bar or a curtain.
    static Picture Filling(Sprite sprite, Side from, float slice = 0) =>
        new Picture { Sprite = sprite, FillFrom = from, Slice = slice }.Size(72, 72).With(new Filler());

    static SceneObject List() => Scroll(Row(24, [.. new[] { "duck-3", "owl-2", "chicken-2", "toucan-3", "flamingo-2", "parrot-3", "goose-2" }.Select(Caged)])).Fill(10);

    static SceneObject Caged(string bird) => Layers([
        new Picture { Sprite = new("ui-slot"), Slice = 24 }.Fill(),
        new Particles { Effect = ArtEffects.Glow() }.At(Centre),
        Small(new Puppet { Sprite = new(bird), Clip = ArtClips.Birds["walk"] }.At(Bottom, 0, 24)),
    ]).Size(150, 180);

    static SceneObject Small(SceneObject part)
    {
        part.Scale = new(.6f);
        return part;
    }

    static SceneObject Bird(string name, float x) => new SceneObject(new SortingGroup(), [
        new Puppet { Sprite = new(name), Clip = ArtClips.Birds["idle"] },
        new WorldCanvas().Holding([Column(2, [Label("3", 16), Half(Bar(new("ui-fill-leaf"))), LeafButton([Label("Wake", 14)]).Height(38)]).Width(110)]).Put(0, -330),
    ]).Put(x, 560);

    static Slider Half(Slider bar)
    {
        bar.Value = .5f;
        return bar;
    }

    sealed class Filler : Component, IFrame
    {
        public void OnFrame() => Object.Get<Picture>().Fill = (float)(Clock.RealSeconds / 4 % 1.2);
    }

    sealed class Breathing : Component, IFrame
    {
        public required CanvasGroup Group { get; init; }

        public void OnFrame() => Group.Alpha = .5f + .5f * MathF.Cos((float)Clock.RealSeconds);
    }
}
