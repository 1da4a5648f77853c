namespace Qel.Vo.UI;

/// <summary>Bounces in the title, then the objects one after the other.</summary>
public sealed class RewardComebackWindowAnimation : WindowAnimation
{
    const float AnimTime = .4f, FirstItem = 1, NextItem = .5f, NextEffect = .35f;

    internal Stage _stage = null!;
    internal SceneObject _previewsRoot = null!, _title = null!, _tapText = null!;
    internal List<SceneObject> _animatedStaticItems = [];
    Sequence? _sequence;

    IEnumerable<SceneObject> All => [_title, _tapText, .. _animatedStaticItems, .. _previewsRoot.Children];

    public override IEnumerator<Wait> AnimationIn()
    {
        _stage.Open();
        foreach (var part in All) part.Scale = default;
        _sequence = new Sequence(this).Unscaled().Append(Bounce(_title));
        foreach (var item in _animatedStaticItems) _sequence.Insert(FirstItem, item.ScaleTo(1, AnimTime));
        List<SceneObject> previews = [.. _previewsRoot.Children];
        foreach (var (i, preview) in previews.Index())
        {
            _sequence.Insert(FirstItem + i * NextItem, Bounce(preview)).Call(FirstItem + i * NextItem, () => GlobalEnums.OneShotSoundType.QuestAppear.Play());
            preview.Find<RewardComebackPreviewItem>()!.PlayEffect(FirstItem + i * NextEffect);
        }
        _sequence.Insert(FirstItem + (previews.Count + 1) / 7.5f, Bounce(_tapText));
        yield return _sequence;
    }

    public override IEnumerator<Wait> AnimationOut()
    {
        _sequence?.Kill();
        foreach (var part in All) part.ScaleTo(0, AnimTime * 2).Ease(Ease.OutQuint).Unscaled();
        yield return Wait.For(_stage.Close());
    }

    protected override void OnDisabled() => _sequence?.Kill();

    static Sequence Bounce(SceneObject part) => BounceIn(part, AnimTime, 1.15f, 1);
}
