using Engine;
using Qel.Vo;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>Every effect of the field, repeated.</summary>
sealed class Effects : Page
{
    const int Columns = 8;

    public override SceneObject Open() => Layers(
    [
        new Camera { Background = 0xB4DE66, Size = 720 / 102.4f },
        .. Scenes.OnField.Select((scene, i) => Cell(scene, new(-1120 + i % Columns * 320, -500 + i / Columns * 345))),
        new Canvas().Holding([.. Scenes.OnField.Select((scene, i) =>
            new Text { Content = scene.Name, Size = 13 }.At(Side.TopLeft, 20 + i % Columns * 160, 148 + i / Columns * 172).Size(120, 16).Object)]),
    ]);

    static SceneObject Cell(Scenes.Scene scene, Vector2 place)
    {
        var thing = scene.Thing is { } picture ? new Figure { Sprite = new(picture) } : null;
        var particles = new Particles { Effect = scene.Effect };
        return new SceneObject(new SortingGroup(), [thing, particles]).Put(place.X, place.Y).With(new Again(particles, thing));
    }

    /// <summary>Repeats the effect, together with a jump of its thing.</summary>
    internal sealed class Again(Particles particles, IPart? thing) : Component
    {
        protected override void OnStarted() => Run(Steps());

        IEnumerator<Wait> Steps()
        {
            while (true)
            {
                var play = particles.Play();
                if (thing != null && !particles.Effect!.Loop)
                    new Sequence(thing)
                        .Append(thing.ScaleTo(new Vector3(1.22f, .76f, 1), .07f)).Append(thing.ScaleTo(new Vector3(.88f, 1.16f, 1), .09f))
                        .Append(thing.ScaleTo(new Vector3(1.05f, .96f, 1), .08f)).Append(thing.ScaleTo(1, .08f));
                if (particles.Effect!.Loop)
                {
                    yield return Wait.Seconds(4);
                    particles.Stop();
                }
                yield return play;
                yield return Wait.Seconds(.8f);
            }
        }
    }
}
