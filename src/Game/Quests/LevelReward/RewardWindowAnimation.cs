namespace Qel.Vo.UI;

/// <summary>The stage opens, the panel springs up, and its cards turn over one after the other. A tap turns them all.</summary>
public sealed class RewardWindowAnimation : WindowAnimation
{
    const float PopSeconds = .4f, NextCard = .16f, LookSeconds = .5f;

    internal Stage _stage = null!;
    internal SceneObject _panel = null!;
    internal RewardWindow _window = null!;

    public override IEnumerator<Wait> AnimationIn()
    {
        _stage.Open();
        _panel.Scale = default;
        // The tap that turns them all must not press what lies under it.
        _window.IsLocked = true;
        var turning = new Sequence(this).Unscaled().Append(_panel.ScaleTo(1, PopSeconds).Ease(Ease.OutBack));
        foreach (var (i, card) in _window.AllCards.Index()) turning.Insert(PopSeconds + i * NextCard, Uncover(card)).Call(PopSeconds + i * NextCard, () => GlobalEnums.OneShotSoundType.QuestAppear.Play());
        // Nor must one that was meant for the window before, which goes on by itself.
        turning.Wait(LookSeconds);
        yield return Wait.For(PlayOrSkip(turning.OnEnd(() => _window.IsLocked = false)));
    }

    public override IEnumerator<Wait> AnimationOut()
    {
        _panel.ScaleTo(0, PopSeconds).Ease(Ease.InBack).Unscaled();
        yield return Wait.For(_stage.Close());
    }

    // The one that costs a video has no back.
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
