using Engine;
using Qel.Vo;
using Qel.Vo.UI;
using static Engine.Side;
using static Engine.Words;
using static Qel.Vo.Look;

namespace Gallery.Pages;

/// <summary>Every button in every state. Pressing one in the first column shows it waiting for two seconds.</summary>
sealed class Buttons : Page
{
    public override SceneObject Open() => Layers([
        new Camera { Background = 0xFFF1D6 },
        new Canvas().Holding([Column(22, [
            Line("ready, pointed at, not available, waiting, just opened"),
            Line3(() => LeafButton("Play")),
            Line3(() => Button("Help")),
            Line3(() => QuietButton("Undo")),
            Line3(() => Button([Label("Sell"), Price(Art.icon_coin, Label("120"))])),
        ]).Fill(40)]),
    ]);

    static SceneObject Line3(Func<ButtonWidget> button)
    {
        ButtonWidget ready = button(), closed = button(), waiting = button(), pointedAt = button(), early = button();
        (closed.Interactable, waiting.IsWaiting, early.Object.Find<ButtonFace>()!.IsEarly) = (false, true, true);
        ready.Click += async () =>
        {
            ready.IsWaiting = true;
            await Wait.RealSeconds(2);
            ready.IsWaiting = false;
        };
        return Row(24, [ready.Size(220, 72), pointedAt.Size(220, 72).With(new Point()), closed.Size(220, 72), waiting.Size(220, 72), early.Size(220, 72)]).Height(72);
    }

    sealed class Point : Component
    {
        protected override void OnStarted() => Object.Find<ButtonFace>()!.OnPointerEnter(default);
    }
}
