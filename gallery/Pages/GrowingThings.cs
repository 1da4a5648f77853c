using Engine;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>Pictures that rotate, grow, are mirrored or trail behind. Their edges must stay soft while they move, and be sharp at rest.</summary>
sealed class GrowingThings : Page
{
    static readonly string[] _things = ["chest-3", "rock-3", "fruit-tree-3", "coins-2", "birdhouse-2", "egg-duck"];

    public override SceneObject Open()
    {
        Drawing.GroundLayer = null;
        var page = Layers([new Camera { Size = 360 / 51.2f, Background = 0xBCE26B }]);
        for (var i = 0; i < _things.Length; i++)
        {
            var x = i * 380 - 950;
            page.Add(
                new Figure { Sprite = new(_things[i]) }.Put(x, -300),
                new Figure { Sprite = new(_things[i]) }.Put(x, 80).With(new Mover(seconds => (new(0, 0, seconds * 40), 1))),
                new Figure { Sprite = new(_things[i]) }.Put(x, 500).With(new Mover(seconds => (default, seconds % 3 < 2 ? .6f + seconds % 3 * .45f : 1.5f))));
        }
        return page;
    }

    sealed class Mover(Func<float, (Vector3 Angles, float Scale)> look) : Component, IFrame
    {
        public void OnFrame()
        {
            var (angles, scale) = look((float)Clock.Seconds);
            (Object.Angles, Object.Scale) = (angles, new(scale));
        }
    }
}
