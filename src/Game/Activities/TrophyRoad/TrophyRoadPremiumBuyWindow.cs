namespace Qel.Vo.UI;

/// <summary>Celebrates a bought golden ticket. When it closes, the prize road unlocks the lower row of prizes.</summary>
[Window("Ui/TrophyRoadPremiumBuyWindow", WindowType.Popup, 0)]
public sealed class TrophyRoadPremiumBuyWindow : Window, IFrame
{
    const float SwingAngle = 12, SwingSeconds = .5f, SecondsBeforeConfetti = .4f, LightSpeed = 20;

    readonly Picture _light = Piece(new Picture { Sprite = Art.ui_glow }).At(Centre).Size(500, 500);
    readonly SceneObject _ticket = Icon(Art.icon_ticket, 220).At(Centre, 0, -6);
    readonly Particles[] _confetti = Confetti(290);

    public TrophyRoadPremiumBuyWindow() => Build(Popup("[win_ticket_title]", 560, 440, [
        Portrait(0xFFC95C, [Layers([_light]).Fill().With(new Mask()), _ticket]).Height(186),
        Note("[win_ticket_text]").Grow(),
        Alone(MainButton("[win_trip_button]").Size(300, 76).With(new CloseButton())),
    ]).Holding([.. _confetti]));

    void IFrame.OnFrame() => _light.Object.Angles = new(0, 0, (float)(Clock.RealSeconds * LightSpeed % 360));

    protected override void OnEnabled() => Run(Celebrate());

    IEnumerator<Wait> Celebrate()
    {
        foreach (var confetti in _confetti) confetti.Object.Active = false;
        GlobalEnums.OneShotSoundType.TicketBuy.Play();
        Tween.KillAll(_ticket);
        _ticket.Angles = new(0, 0, -SwingAngle);
        _ticket.TurnTo(new(0, 0, SwingAngle), SwingSeconds).Ease(Ease.InOutSine).Swing().Unscaled();
        yield return Wait.RealSeconds(SecondsBeforeConfetti);
        GlobalEnums.OneShotSoundType.Petard.Play();
        foreach (var confetti in _confetti) confetti.Object.Active = true;
    }
}
