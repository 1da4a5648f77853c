namespace Qel.Vo;

/// <summary>The title bounces in, then one goal after the other, then the way on.</summary>
public sealed class QuestGettingWindowAnimation : WindowAnimation
{
    const float FirstGoal = 1, NextGoal = .5f, NextShine = .35f;

    internal Picture _darkBG = null!;
    internal SceneObject _previewsRoot = null!, _title = null!, _words = null!;
    internal float[] _bounces = [1.15f, 1];
    internal float AnimTime = .4f;
    float _targetAlpha;

    public override IEnumerator<Wait> AnimationIn()
    {
        _darkBG.Alpha = 0;
        _darkBG.FadeTo(_targetAlpha, AnimTime * _bounces.Length).Unscaled();
        SceneObject[] previews = [.. _previewsRoot.Children.ToArray().Where(preview => preview.Active)];
        var show = new Sequence(this).Unscaled().Insert(0, Bounce(_title));
        foreach (var (i, preview) in previews.Index())
        {
            preview.Find<QuestPreviewItem>()?.PlayEffect(FirstGoal + i * NextShine);
            show.Insert(FirstGoal + i * NextGoal, Appear(preview));
        }
        yield return show.Insert(FirstGoal + (previews.Length + 1) / 7.5f, Bounce(_words));
    }

    // The goals stay until their buttons set off from there.
    public override IEnumerator<Wait> AnimationOut()
    {
        foreach (var part in (SceneObject[])[_title, _words]) part.ScaleTo(0, AnimTime).Ease(Ease.InBack).Unscaled();
        yield return _darkBG.FadeTo(0, AnimTime).Unscaled();
    }

    protected override void OnCreated() => _targetAlpha = _darkBG.Alpha;

    Sequence Bounce(SceneObject part)
    {
        part.Scale = Vector3.Zero;
        var bounce = new Sequence(part);
        foreach (var size in _bounces) bounce.Append(part.ScaleTo(size, AnimTime));
        return bounce;
    }

    Sequence Appear(SceneObject preview)
    {
        preview.Scale = Vector3.Zero;
        return new Sequence(preview).Call(() => GlobalEnums.OneShotSoundType.QuestAppear.Play())
            .Append(preview.ScaleTo(1, AnimTime).Ease(Ease.OutBack));
    }
}
