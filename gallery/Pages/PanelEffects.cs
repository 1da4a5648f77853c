/*
 * Switches a set of panel and text effects on and off in step. Open makes the effects first and
 * keeps them in locals, because the layout attaches them to objects and the callback at the end
 * drives them. Repeater calls that callback with true and false in turn. The curved and pulsing
 * labels aren't part of this and get no calls from it.
 */
using Engine;
using Qel.Utils;
using Qel.Vo;
using Qel.Vo.Configs;
using Qel.Vo.UI;
using Qel.Vo.Utils;
using static Engine.Side;
using static Engine.Words;
using static Qel.Vo.Look;

namespace Gallery.Pages;

/// <summary>Effects on whole panels and texts, forwards and backwards every two seconds.</summary>
sealed class PanelEffects : Page
{
    /// <summary>
    /// Shared by the repeater and the tweens: the dissolve fills a whole phase, while the fade is
    /// done after half of it and then rests.
    /// </summary>
    const float Seconds = 2;

    public override SceneObject Open()
    {
        LocalizationManager.Instance.Show(TextFiles.Read());
        ActorCatalogue.List();
        AssetCatalogue.List();
        GrayscaleGroup grey = new();
        TintGroup tint = new(0x1E2B4A);
        SkeletonCompatiblePanelGroup fade = new();
        MaskDissolve2DUI dissolve = new(Art.ui_glow);
        // Made ahead of the row, since the pulse needs its object when it is constructed.
        var breathing = Card();
        PulseAnimation pulse = new(breathing) { _scaleTime = .6f };
        var frame = Box([]).At(Centre);
        var words = Line("").At(Centre);
        TextContainerResizer resizer = new(words, frame, new(true, 0, 40), new(true, 0, 30));
        return Layers(
        [
            new Camera { Background = 0x9CCB6B },
            new Canvas().Holding([Column(24,
            [
                Row(30, [Card().With(grey), Card().With(tint), Card().With(fade), Icon(Art.duck_3, 150).With(dissolve), breathing.With(pulse)]).Height(240),
                Label("Short", 40).With(new CurvedText { _vertexCurve = [0, 1, 0] }, new CorrectCurveText()).Height(70),
                Label("A title on a long curve", 40).With(new CurvedText { _vertexCurve = [0, 1, 0], CurveScale = 24 }).Height(70),
                Row(40, [Label("Tap to go on").With(new TextFadePulseAnimation()).Width(300), Label("Go!").With(new TextUpscaleAnim()).Width(200)]).Height(40),
                Layers([frame, words]).Height(90),
            ]).Fill(30)]),
            new Repeater(isOn =>
            {
                grey.SetMaterialOverrideActive(isOn);
                tint.SetTintState(isOn);
                fade.DOFade(isOn ? .2f : 1, Seconds / 2);
                // Starts from the present value of Fill, so each phase picks up where the last one
                // stopped.
                Tween.Value(dissolve, () => dissolve.Fill, value => dissolve.Fill = value, isOn ? 0 : 1, Seconds);
                if (isOn) pulse.Play(); else pulse.Pause();
                // A long text and a short one in turn make the frame grow and shrink.
                resizer.Text = isOn ? "A frame is as wide as its words" : "Its words";
            }),
        ]);
    }

    static Picture Card() => Framed(Art.ui_card, 32, [Icon(Art.duck_3, 110).At(Top, 0, 30), Heading("Duck").At(Bottom, 0, 30)]).Size(170, 230);

    sealed class Repeater(Action<bool> show) : Component
    {
        protected override void OnStarted() => Run(Repeat());

        IEnumerator<Wait> Repeat()
        {
            // Begins with the effects on, and shows at once before the first wait.
            for (var isOn = true; ; isOn = !isOn)
            {
                show(isOn);
                yield return Wait.Seconds(Seconds);
            }
        }
    }
}
