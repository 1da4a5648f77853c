using Engine;
using Qel.Vo;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>Eight moments of each effect side by side. Shows five effects at a time, and the next ones after three seconds.</summary>
sealed class EffectMoments : Page
{
    const int Rows = 5, Columns = 8;
    const float Width = 300, Height = 288;

    public override SceneObject Open()
    {
        var field = Layers([new Camera { Background = 0xB4DE66, Size = 720 / 102.4f }]);
        return field.With(new Show(field));
    }

    sealed class Show(SceneObject field) : Component
    {
        protected override void OnStarted() => Run(Steps());

        protected override void OnDisabled() => (Clock.Stopped, EffectPlay.Many) = (false, 250);

        IEnumerator<Wait> Steps()
        {
            (Clock.Stopped, EffectPlay.Many) = (true, 10_000);
            while (true)
                foreach (var some in Scenes.OnField.Concat(Scenes.InWindow).Chunk(Rows))
                {
                    var shown = Layers([.. some.SelectMany((scene, row) => Enumerable.Range(0, Columns).Select(column => Moment(scene, row, column)))]);
                    var names = new Canvas().Holding([.. some.Select((scene, row) => new Text { Content = scene.Name, Size = 13 }.At(Side.TopRight, 4, row * 144 + 4).Object)]);
                    field.Add(shown, names);
                    foreach (var particles in shown.All<Particles>())
                        for (var t = particles.Object.Position.Z; t > 0; t -= 1 / 60f) ((IMotion)particles).Step(1 / 60f, 1 / 60f);
                    yield return Wait.RealSeconds(3);
                    shown.Destroy();
                    names.Object.Destroy();
                }
        }

        // Stores the second in z, which is never drawn.
        static SceneObject Moment(Scenes.Scene scene, int row, int column)
        {
            var at = scene.Seconds * (column + 1) / Columns;
            var particles = new Particles { Effect = scene.Effect };
            var place = new Vector2(-1280 + 200 + column * Width, -720 + row * Height + 200);
            var thing = scene.Thing is { } picture ? new Figure { Sprite = new(picture) } : null;
            var cell = new SceneObject(new SortingGroup(), [thing, particles]).Put(place.X, place.Y);
            particles.Object.Position = new(0, 0, at);
            return cell;
        }
    }
}
