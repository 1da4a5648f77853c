namespace Qel.Vo.UI;

/// <summary>Opens the stage and the panel, and the first time turns over the cards one after the other. A tap turns them all at once.</summary>
public sealed class RewardWindowAnimation : WindowAnimation
{
    const float PopSeconds = .4f, NextCard = .16f, LookSeconds = 1;

    internal Stage _stage = null!;
    internal SceneObject _panel = null!;
    internal RewardWindow _window = null!;

    public override IEnumerator<Wait> AnimationIn()
    {
        _stage.Open();
        _panel.Scale = default;
        var turning = new Sequence(this).Unscaled().Append(_panel.ScaleTo(1, PopSeconds).Ease(Ease.OutBack));
        // The tap that turns all cards must not press a card.
        _window.IsLocked = !_window.IsComingBack;
        if (_window.IsComingBack) yield break;
        foreach (var (i, card) in _window.AllCards.Index()) turning.Insert(PopSeconds + i * NextCard, Uncover(card)).Call(PopSeconds + i * NextCard, () => GlobalEnums.OneShotSoundType.QuestAppear.Play());
        yield return Wait.For(PlayOrSkip(turning));
        // Stays locked while the cards are seen for the first time, so that fast taps do not leave before anything was chosen.
        yield return Wait.RealSeconds(LookSeconds);
        _window.IsLocked = false;
    }

    public override IEnumerator<Wait> AnimationOut()
    {
        _panel.ScaleTo(0, PopSeconds).Ease(Ease.InBack).Unscaled();
        yield return Wait.For(_stage.Close());
    }

    // The ad card has no back, so it grows instead.
    static Tween Uncover(SceneObject part)
    {
        if (part.Find<RewardCard>() is { } card)
        {
            card.LieFaceDown();
            return card.TurnOver();
        }
        part.Scale = default;
        return part.ScaleTo(1, PopSeconds).Ease(Ease.OutBack);
    }
}
