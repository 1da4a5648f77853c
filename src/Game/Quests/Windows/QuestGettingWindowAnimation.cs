namespace Qel.Vo;

/// <summary>Bounces in the title, then the quests one after the other, then the text for closing.</summary>
public sealed class QuestGettingWindowAnimation : WindowAnimation
{
    const float FirstGoal = 1, NextGoal = .5f, NextShine = .35f, AnimTime = .4f;

    internal Picture _darkBG = null!;
    internal SceneObject _previewsRoot = null!, _title = null!, _words = null!;
    float _targetAlpha;

    public override IEnumerator<Wait> AnimationIn()
    {
        _darkBG.Alpha = 0;
        _darkBG.FadeTo(_targetAlpha, AnimTime * 2).Unscaled();
        SceneObject[] previews = [.. _previewsRoot.Children.ToArray().Where(preview => preview.Active)];
        var show = new Sequence(this).Unscaled().Insert(0, Bounce(_title));
        foreach (var (i, preview) in previews.Index())
        {
            preview.Find<QuestPreviewItem>()?.PlayEffect(FirstGoal + i * NextShine);
            show.Insert(FirstGoal + i * NextGoal, Appear(preview));
        }
        yield return show.Insert(FirstGoal + (previews.Length + 1) / 7.5f, Bounce(_words));
    }

    // Leaves the quests visible, since their buttons fly from there.
    public override IEnumerator<Wait> AnimationOut()
    {
        foreach (var part in (SceneObject[])[_title, _words]) part.ScaleTo(0, AnimTime).Ease(Ease.InBack).Unscaled();
        yield return _darkBG.FadeTo(0, AnimTime).Unscaled();
    }

    protected override void OnCreated() => _targetAlpha = _darkBG.Alpha;

    static Sequence Bounce(SceneObject part) => BounceIn(part, AnimTime, 1.15f, 1);

    static Sequence Appear(SceneObject preview)
    {
        preview.Scale = Vector3.Zero;
        return new Sequence(preview).Call(() => GlobalEnums.OneShotSoundType.QuestAppear.Play())
            .Append(preview.ScaleTo(1, AnimTime).Ease(Ease.OutBack));
    }
}
