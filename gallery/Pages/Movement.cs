/*
 * Puts three demonstrations of movement on one canvas. Runner makes a row per ease, in which a
 * coin travels the same way in the same time, so that only the curve differs. Thing makes a cell
 * per tween and starts that tween again and again. Window opens and closes a panel with a single
 * clip, played forwards and then backwards. All of them run by themselves once Open has returned
 * the scene.
 */
using Engine;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>Every ease, shakes, jumps and paths, and a small window that opens and closes with a clip.</summary>
sealed class Movement : Page
{
    static readonly (string Name, Func<float, float> Ease)[] _eases =
    [
        ("linear", Ease.Linear), ("in quad", Ease.InQuad), ("out quad", Ease.OutQuad), ("in-out quad", Ease.InOutQuad), ("in-out sine", Ease.InOutSine),
        ("out quart", Ease.OutQuart), ("in quint", Ease.InQuint), ("out quint", Ease.OutQuint), ("in circ", Ease.InCirc),
        ("out circ", Ease.OutCirc), ("in back", Ease.InBack), ("out back", Ease.OutBack), ("out elastic", Ease.OutElastic),
    ];

    public override SceneObject Open()
    {
        // Rows are 46 apart: the first lies at 24 and the thirteenth at 576.
        var runners = _eases.Select((ease, i) => Runner(ease.Name, ease.Ease, 24 + i * 46));
        // Holds functions and not tweens, because every round needs a new tween that starts from
        // where the thing is then.
        var things = new (string Name, Func<SceneObject, Tween> Move)[]
        {
            ("shake place", thing => thing.ShakePlace(14, .6f)),
            ("shake size", thing => thing.ShakeScale(.3f, .6f)),
            ("punch", thing => thing.PunchPlace(new(24, 0, 0), .8f, 6)),
            ("jump", thing => thing.JumpTo(thing.Position, 70, .6f)),
            ("path", thing => thing.MoveAlong(Circle(thing.WorldPosition), 1.4f).Ease(Ease.InOutSine)),
            ("turn", thing => thing.TurnTo(new(0, 180, 0), .5f).Swing(2)),
        };
        return Layers([new Camera { Background = 0x2573B5 }, new Canvas().Holding(
        [
            .. runners,
            .. things.Select((thing, i) => Thing(thing.Name, thing.Move, 700 + i % 3 * 190, 110 + i / 3 * 170)),
            new Window().At(Side.TopLeft, 700, 430).Size(460, 240),
        ])]);
    }

    static SceneObject Runner(string name, Func<float, float> ease, float y)
    {
        var ball = new Picture { Sprite = new("icon-coin") }.At(Side.Left, 150).Size(38, 38);
        new Sequence(ball).Wait(.5f).Append(ball.MoveTo(new(380, 0, 0), 1.2f).Ease(ease)).Wait(.5f).Swing();
        return new SceneObject(null, [new Text { Content = name, Size = 17 }.At(Side.Left), ball]).At(Side.TopLeft, 30, y).Size(600, 40);
    }

    static SceneObject Thing(string name, Func<SceneObject, Tween> move, float x, float y)
    {
        SceneObject thing = new Picture { Sprite = new("flower-bush-2") }.At(Side.Centre).Size(80, 80);
        // The wait after the call must outlast the longest move, or the next round would start on
        // top of it. The path takes longest, 1.4 seconds.
        new Sequence(thing).Wait(1).Call(() => move(thing)).Wait(1.5f).Loop();
        return new SceneObject(null, [new Text { Content = name, Size = 17 }.At(Side.Bottom, 0, -24), thing]).At(Side.TopLeft, x, y).Size(140, 90);
    }

    /// <summary>
    /// Maps a share of the way to a point on a circle of radius 30 that hangs below the start. At 0
    /// and 1 the offset is nothing, at .25 it is (30, -30) and at .5 it is (0, -60), so the thing
    /// ends where it began.
    /// </summary>
    static Func<float, Vector3> Circle(Vector3 start) => share =>
    {
        var (sin, cos) = MathF.SinCos(share * MathF.Tau);
        return start + new Vector3(sin, cos - 1, 0) * 30;
    };

    /// <summary>Plays the clip to open, waits, and plays it backwards to close.</summary>
    sealed class Window : Component
    {
        readonly Animator _animator = new();
        readonly SceneObject _panel, _title;
        readonly Picture _bird;
        readonly Text _said = new() { Size = 18, Colour = 0x5A3327 };
        readonly CanvasGroup _all = new();

        internal Window()
        {
            // The title and the bird are assigned while the panel's contents are being listed.
            // Open reads these fields, so the clip can be made only after this statement.
            _panel = new Picture { Sprite = new("ui-panel"), Slice = 40 }.Fill().Holding(
            [
                _title = new Text { Content = "A clip", Size = 34, Colour = 0x5A3327 }.At(Side.Top, 0, 24),
                _bird = new Picture().At(Side.Centre, 0, 16).Size(110, 110),
                _said.At(Side.Bottom, 0, 34),
            ]).With(_all);
            _animator["open"] = Open;
            Build(new SceneObject(null, [_panel]).With(_animator));
        }

        /// <summary>
        /// Each pair is a value and the second at which it is reached; a number before the pairs is
        /// the value at the start. The panel grows from 0 to 1.05 at .2 and settles at 1 at .4.
        /// </summary>
        Clip Open() =>
        [
            _panel.Scale(0, (1.05, .2), (1, .4)),
            _panel.Turn(-6, (2, .2), (0, .4)),
            _all.Fade(0, (1, .15)),
            _title.MoveY((60, .2), (-6, .4), (0, .5)),
            _bird.Scale((0, .3), (1.2, .5), (1, .6)),
            _bird.Change((new("egg-duck"), 0), (new("duck-1"), .7), (new("duck-3"), .9)),
            Call(.7, () => _said.Content = "quack"),
            Call(1, () => _said.Content = "all there"),
        ];

        protected override void OnStarted() => Run(Steps());

        IEnumerator<Wait> Steps()
        {
            while (true)
            {
                yield return _animator.Play("open");
                yield return Wait.Seconds(1);
                // The negative speed runs the same clip backwards, half as fast again, so closing
                // needs no clip of its own.
                yield return _animator.Play("open", speed: -1.5f);
                yield return Wait.Seconds(.4f);
            }
        }
    }
}
