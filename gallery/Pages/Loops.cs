using Engine;
using Qel.Vo;
using Qel.Vo.Events;
using static Engine.Side;
using static Engine.Words;
using static Qel.Vo.Look;

namespace Gallery.Pages;

/// <summary>Looping animations that draw attention, and puppets that react to a tap: once, differently after the third, or by fleeing.</summary>
sealed class Loops : Page
{
    public override SceneObject Open()
    {
        var (pulse, popup) = (new DOPulseAnimation(), new IngamePopupAnimation());
        var star = Picture(Art.icon_star).Size(96, 96);
        var repeat = new UiRerpeatAnimation { _animationName = "Wink", _repeatInterval = new(1, 2) };
        var sleep = new SleepBirdhouseAnimation { _zParticles = new() { Effect = ArtEffects.Sleep() } };
        return Layers(
        [
            new Camera { Background = 0xB4DE66, Size = 360 / 51.2f },
            new SceneObject(null, [Figure("birdhouse-3"), sleep._zParticles.Put(0, -150)]).With(sleep).Put(-850, 150),
            Bird("chicken-3", -450, new SkeletonOnClickStateChanger { _onClickState = "happy" }),
            Bird("duck-4", 0, new SkeletonOnClickCounterChanger { _onClickState = "look", animationsOnMaxClick = ["happy", "eat", "land"] }),
            Visitor("owl-2", 450),
            new Canvas().Holding(
            [
                Card(Art.ui_card, [Picture(new("egg")).Fill(40)]).Size(150, 200).At(TopLeft, 120, 40).With(pulse),
                star.At(Top, 0, 60).With(new Animator { ["Wink"] = () => [star.Scale(1, (1.3, .15), (1, .35)), star.Turn(0, (14, .12), (-10, .26), (0, .4))] }, repeat),
                Picture(Art.ui_thought).Size(120, 100).At(TopRight, 160, 60).With(popup),
                Label("Tap the birds").At(Bottom, 0, 60).Size(600, 40),
            ]),
            new Begin(() =>
            {
                pulse.Play();
                repeat.StartRepeat();
                sleep.IsActive = true;
            }, popup),
        ]);
    }

    static SceneObject Figure(string name) => new(new Figure { Sprite = new(name) });

    static Puppet Puppet(string name) => new() { Sprite = new(name), Clips = ArtClips.Birds, Clip = ArtClips.Birds["idle"] };

    static SceneObject Bird(string name, float x, Component answer) => Puppet(name).Put(x, 150).With(new Collider(), answer);

    static SceneObject Visitor(string name, float x)
    {
        var (bird, collider) = (Puppet(name), new Collider());
        return bird.Put(x, 150).With(collider, new SkeletonInOutStateChanger { _animation = bird, _collider = collider, _inAnimationName = "land", _outAnimationName = "fly", _minIdleTime = 2 });
    }

    sealed class Begin(Action begin, IngamePopupAnimation popup) : Component
    {
        protected override void OnStarted()
        {
            begin();
            Run(PopUp());
        }

        IEnumerator<Wait> PopUp()
        {
            new LevelBecamePlayableEvent(true).Invoke();
            while (true)
            {
                popup.Show(instant: false);
                yield return Wait.Seconds(1);
                popup.Hide(instant: false);
                yield return Wait.Seconds(.7f);
            }
        }
    }
}
