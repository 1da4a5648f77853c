namespace Qel.Vo.UI;

/// <summary>Shows the parts of a window one after the other over the dimmed game.</summary>
public class BasicWindowAnimation : WindowAnimation
{
    internal Picture _background = null!;
    internal SceneObject? _container;
    internal List<SceneObject> _animatedItems = [];
    internal float _targetAlpha = .5f;
    Sequence? _animationSequence;

    protected virtual float AnimationTime => .4f;
    protected virtual GlobalEnums.OneShotSoundType EffectSoundType => GlobalEnums.OneShotSoundType.QuestAppear;

    public override IEnumerator<Wait> AnimationIn()
    {
        _background.Alpha = 0;
        var show = Begin().Append(_background.FadeTo(_targetAlpha, AnimationTime).Ease(Ease.OutQuart));
        foreach (var (i, item) in _animatedItems.Index()) show.Join(PopUp(item).Delay(AnimationTime * i));
        foreach (var (i, item) in Contained().Index())
        {
            var moment = AnimationTime * (i * .5f + 1);
            show.Insert(moment, PopUp(item)).Call(moment, () => OnStartAnimationItemInContainer(i, item));
        }
        yield return show;
    }

    public override IEnumerator<Wait> AnimationOut()
    {
        _animationSequence?.Kill();
        var hide = Begin().Append(_background.FadeTo(0, AnimationTime));
        foreach (var item in _animatedItems.Concat(Contained())) hide.Join(item.ScaleTo(0, AnimationTime).Ease(Ease.InBack));
        yield return hide;
    }

    protected virtual void OnStartAnimationItemInContainer(int itemIndex, SceneObject item) { }

    Sequence Begin() => _animationSequence = new Sequence(this).Unscaled();

    SceneObject[] Contained() => _container == null ? [] : _container.Children.ToArray();

    Tween PopUp(SceneObject item)
    {
        item.Scale = default;
        return item.ScaleTo(1, AnimationTime).Ease(Ease.OutBack);
    }
}
