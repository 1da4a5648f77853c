namespace Qel.Vo.UI;

/// <summary>Opens the stage first, then lets the panel spring up on it.</summary>
sealed class MinigamesWindowAnimation : WindowAnimation
{
    const float Seconds = .3f;

    internal required Stage _stage;
    internal required CanvasGroup _panel;

    public override IEnumerator<Wait> AnimationIn()
    {
        _stage.Open();
        (_panel.Alpha, _panel.Object.Scale) = (0, new(.9f));
        _panel.FadeTo(1, Seconds).Unscaled();
        yield return _panel.ScaleTo(1, Seconds).Ease(Ease.OutBack).Unscaled();
    }

    public override IEnumerator<Wait> AnimationOut()
    {
        _panel.FadeTo(0, Seconds).Unscaled();
        yield return Wait.For(_stage.Close());
    }
}
