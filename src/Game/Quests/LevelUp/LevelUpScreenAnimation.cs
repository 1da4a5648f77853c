namespace Qel.Vo.UI;

/// <summary>Opens the stage with its birds and bunting, then drops the star, which wobbles.</summary>
public sealed class LevelUpScreenAnimation : WindowAnimation
{
    const float TitleHeight = 400, FallSeconds = .3f, OutSeconds = .2f;

    internal Stage _stage = null!;
    internal Picture _title = null!;
    internal SceneObject _panel = null!;
    internal Particles[] _fireworks = null!;

    public override IEnumerator<Wait> AnimationIn()
    {
        _stage.Open();
        _panel.Get<CanvasGroup>().Alpha = 1;
        (_panel.Scale, _title.Object.Position, _title.Object.Scale) = (default, new(0, TitleHeight, 0), new(.8f, 1.2f, 1));
        _panel.ScaleTo(1, .4f).Ease(Ease.OutBack).Unscaled();
        var fall = new Sequence(_title).Unscaled()
            .Append(_title.MoveTo(default, FallSeconds).Ease(Ease.InQuint))
            .Call(StartFireworks)
            .Append(_title.ScaleTo(1, FallSeconds * 2).Ease(Ease.OutElastic));
        yield return fall;
    }

    public override IEnumerator<Wait> AnimationOut()
    {
        // Fades without scaling, since the rewards fly from the places of their cards.
        _panel.Get<CanvasGroup>().FadeTo(0, OutSeconds).Unscaled();
        _title.MoveTo(new(0, TitleHeight, 0), OutSeconds).Unscaled();
        yield return Wait.For(_stage.Close());
        _title.Object.Position = default;
        foreach (var firework in _fireworks) firework.Object.Active = false;
    }

    void StartFireworks()
    {
        foreach (var (i, firework) in _fireworks.Index()) new Sequence(firework).Unscaled().Call(i * .12f, () => firework.Object.Active = true);
    }
}
