namespace Qel.Vo.UI;

/// <summary>Opens the stage, drops in the title, and tumbles in the cards one after the other.</summary>
public sealed class EnterRewardWindowAnimation : WindowAnimation
{
    const float TitleHeight = 200, PanelSeconds = .3f, CardDelay = .1f, NextCard = .03f;

    // The days whose cards leave to the left and to the right.
    static readonly int[] _leftDays = [2, 5, 1, 4], _rightDays = [3, 6, 7];

    internal Stage _stage = null!;
    internal CanvasGroup _panel = null!;
    internal SceneObject _title = null!;
    internal SceneObject[] _cards = null!;

    public override IEnumerator<Wait> AnimationIn()
    {
        _stage.Open();
        _panel.Alpha = 0;
        _panel.FadeTo(1, PanelSeconds).Unscaled();
        foreach (var card in _cards) card.Find<CanvasGroup>()!.Alpha = 0;
        (_title.Position, _title.Scale) = (new(0, TitleHeight, 0), new(.8f, 1.2f, 1));
        new Sequence(_title).Append(_title.MoveTo(default, .4f).Ease(Ease.InQuint)).Append(_title.ScaleTo(1, .4f).Ease(Ease.OutElastic)).Unscaled();
        yield return Wait.Frame;
        var all = new Sequence(this).Unscaled();
        foreach (var (i, card) in _cards.Index()) all.Insert(CardDelay + i * NextCard, TumbleIn(card));
        yield return all;
    }

    public override IEnumerator<Wait> AnimationOut()
    {
        _title.MoveTo(new(0, TitleHeight, 0), .3f).Unscaled();
        FlyOff(_leftDays, -1);
        FlyOff(_rightDays, 1);
        // Fades the panel too, since it is empty now.
        _panel.FadeTo(0, PanelSeconds).Unscaled();
        yield return Wait.For(_stage.Close());
        foreach (var card in _cards) (card.Position, card.Angles, card.Scale, card.Find<CanvasGroup>()!.Alpha) = (default, default, Vector3.One, 1);
        _title.Position = default;
    }

    static Sequence TumbleIn(SceneObject card)
    {
        (card.Position, card.Angles) = (new(-300, 300, 0), new(0, 0, -70));
        return new Sequence(card)
            .Append(card.MoveTo(default, .2f))
            .Insert(0, card.Find<CanvasGroup>()!.FadeTo(1, .4f))
            .Insert(1 / 15f, card.TurnTo(default, .4f).Ease(Ease.OutBack));
    }

    void FlyOff(int[] days, int side)
    {
        foreach (var (i, day) in days.Index())
        {
            var card = _cards[day - 1];
            new Sequence(card)
                .Append(card.MoveTo(new(side * 100, 100, 0), .2f)).Append(card.MoveTo(new(side * 200, -200, 0), .2f).Ease(Ease.InQuad))
                .Insert(0, card.ScaleTo(new Vector3(.6f, 1, 1), .4f)).Insert(0, card.Find<CanvasGroup>()!.FadeTo(0, .4f)).Insert(0, card.TurnTo(new(0, 0, side * 15), .4f))
                .Delay(i > 1 ? .1f : 0).Unscaled();
        }
    }
}
