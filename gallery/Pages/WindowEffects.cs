using Engine;
using Qel.Vo;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>Effects in windows and on counters: behind cards and round buttons, and as trails of flying things.</summary>
sealed class WindowEffects : Page
{
    public override SceneObject Open()
    {
        var flying = new SceneObject[] { Flying("icon-coin", ArtEffects.CoinTrail()).At(Side.BottomLeft, 60, 60), Flying("icon-star", ArtEffects.StarTrail()).At(Side.BottomLeft, 60, 260) };
        for (var i = 0; i < flying.Length; i++) Fly(flying[i], i * .4f);
        return Layers([new Camera { Background = 0x2573B5 }, new Canvas().Holding(
        [
            Place(ArtEffects.Glow(), -420, -170, Card()), Place(ArtEffects.Claim(), -140, -170, Card()), Place(ArtEffects.Counted(), 90, -200, Icon("icon-coin")),
            Place(ArtEffects.Firework(), 120, 60, null), Place(ArtEffects.Confetti(), 200, 330, null), Place(ArtEffects.Confetti(), 600, 330, null, mirrored: true),
            .. flying,
        ])]);
    }

    static SceneObject Icon(string picture) => new Picture { Sprite = new(picture) }.Size(56, 56);

    static SceneObject Card() => new Picture { Sprite = new("ui-card"), Slice = 24 }.Size(130, 170);

    static SceneObject Place(Effect effect, float x, float y, SceneObject? front, bool mirrored = false)
    {
        var particles = new Particles { Effect = effect }.At(Side.Centre);
        if (mirrored) particles.Object.Scale = new(-1, 1, 1);
        return new SceneObject(null, effect.Behind.Length > 0 ? [particles, front?.At(Side.Centre)] : [front?.At(Side.Centre), particles])
            .At(Side.Centre, x, y).Size(10, 10).With(new Effects.Again(particles, front));
    }

    static SceneObject Flying(string picture, Effect trail) =>
        new SceneObject(null, [new Particles { Effect = trail }.At(Side.Centre), Icon(picture).At(Side.Centre)]).Size(10, 10);

    // Jumps to the right, and starts again from the left.
    static void Fly(SceneObject thing, float delay) =>
        thing.JumpTo(new(420, 60, 0), 160, .9f).Ease(Ease.InOutQuad).Delay(delay).OnComplete(() =>
        {
            thing.Position = default;
            Fly(thing, .8f);
        });
}
