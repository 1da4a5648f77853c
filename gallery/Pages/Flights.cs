using System.Numerics;
using Engine;
using Nuvi.Sketch;
using Qel.Vo;
using static Engine.Side;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>A duck chases a butterfly, coins fly on curves, a list follows, and a lamp activates the part of a meadow below it.</summary>
sealed class Flights : Page
{
    public override SceneObject Open() => Layers([new Camera { Background = 0x9CCB6B }, new Chase(), new Coins(), new Meadow(), new Canvas().Holding([new Shelf().At(Bottom, 0, 20)])]);

    sealed class Chase : Component, IFrame
    {
        readonly Figure _fly = new() { Sprite = new("fx-butterfly-1") }, _duck = new() { Sprite = new("duck-3") };

        public Chase() => Build(Layers([_fly, _duck.Put(-560, 0, .8f)]));

        protected override void OnStarted() => Run(Hunt());

        public void OnFrame()
        {
            var (sin, cos) = MathF.SinCos((float)Clock.Seconds * 1.3f);
            _fly.Object.Position = new(-3.8f + 1.9f * cos, 1.5f + .8f * sin * cos, 0);
        }

        // Stops just in front of the butterfly, and faces it.
        IEnumerator<Wait> Hunt()
        {
            while (true)
            {
                yield return _duck.DOChase(_fly, .6f, 1.2f).Ease(Ease.InOutSine)
                    .OnStep(() => _duck.Object.Angles = new(0, _fly.Object.Position.X < _duck.Object.Position.X ? 180 : 0, 0));
                yield return Wait.Seconds(.3f);
            }
        }
    }

    sealed class Coins : Component
    {
        static readonly Vector3 _from = new(-5.4f, -1.4f, 0), _to = new(-2.2f, -1.4f, 0);

        protected override void OnStarted() => Run(Send());

        IEnumerator<Wait> Send()
        {
            for (var i = 0; ; i++)
            {
                var coin = new Figure { Sprite = new("icon-coin"), Order = 5 }.Put(0, 0, .5f);
                Object.Add(coin);
                coin.Object.Position = _from;
                var flight = i % 2 == 0
                    ? coin.DOMoveCurvedFromTo(_from, _to, 1, 1)
                    : coin.DOBezierCurveMove(BezierCurve.GenerateRandomCurveWithBackOffset(_from, _to, .5f, 1), 1);
                flight.Ease(Ease.InOutSine).OnStep(() => Leave(coin.Object.Position)).OnEnd(() => coin.Object.Destroy());
                yield return Wait.Seconds(.35f);
            }
        }

        void Leave(Vector3 place)
        {
            var spark = new Figure { Sprite = new("fx-spark"), Alpha = .8f }.Put(0, 0, .25f);
            Object.Add(spark);
            spark.Object.Position = place;
            spark.FadeTo(0, .8f).OnEnd(() => spark.Object.Destroy());
        }
    }

    /// <summary>Parts that the lamp does not reach stay visible, to show that they are inactive.</summary>
    sealed class Meadow : Component, IFrame, ICullingHandler
    {
        static readonly Vector2 _reach = new(1.1f, .8f);

        readonly Culler _culler;
        readonly Shape _lamp = new() { Colour = 0xFFF3B0, Alpha = .45f, Order = -1, Points = [new(-_reach.X, -_reach.Y), new(-_reach.X, _reach.Y), new(_reach.X, -_reach.Y), _reach, new(-_reach.X, _reach.Y), new(_reach.X, -_reach.Y)] };
        Box _lit;

        public Meadow() => _culler = new(this, .8f, .8f);

        public bool IsVisible(Box rectangle) => rectangle.Crosses(_lit);

        public void OnFrame()
        {
            var (sin, cos) = MathF.SinCos((float)Clock.Seconds * .9f);
            var centre = new Vector2(2.6f + 2 * cos, .9f + 1.1f * sin);
            _lit = new(centre - _reach, centre + _reach);
            _lamp.Object.Position = new(centre, 0);
            _culler.Update();
        }

        protected override void OnStarted()
        {
            Object.Add(_lamp);
            for (var y = 0; y < 8; y++)
                for (var x = 0; x < 14; x++)
                {
                    var flower = new Flower();
                    Object.Add(flower);
                    flower.Object.Position = new(-.4f + x * .45f, -1.2f + y * .52f, 0);
                    _culler.Register(flower);
                }
        }
    }

    sealed class Flower : Component, ICullable
    {
        readonly Figure _look = new Figure { Sprite = new("meadow-plant-4") }.Put(0, 0, .28f);

        public Flower() => Build(_look);

        public Box Rectangle => _look.Bounds;

        public void OnCullingEnable() => (_look.Alpha, _look.Material) = (1, Material.Common);

        public void OnCullingDisable() => (_look.Alpha, _look.Material) = (.35f, Material.Grey);
    }

    sealed class Shelf : Component
    {
        readonly SceneObject[] _eggs = [.. Enumerable.Range(1, 24).Select(Egg)];
        readonly Scroll _list;

        public Shelf() => Build(Layers([new Picture { Sprite = new("ui-box"), Slice = 24 }.Fill(), (_list = Scroll(Row(10, _eggs))).Fill(16)]).Size(1100, 130));

        protected override void OnStarted() => Run(Show());

        IEnumerator<Wait> Show()
        {
            foreach (var i in Enumerable.Repeat(new[] { 12, 23, 5, 0 }, 1000).SelectMany(all => all))
            {
                yield return Wait.Seconds(.8f);
                yield return _list.ScrollTo(_eggs[i], .7f).Ease(Ease.InOutSine);
                _eggs[i].PunchPlace(new(0, 12, 0), .5f, 3);
            }
        }

        static SceneObject Egg(int number) =>
            new Picture { Sprite = new("ui-slot"), Slice = 24 }.Holding([new Text { Content = $"{number}", Size = 24, Colour = 0x5A3327 }]).Size(90, 90);
    }
}
