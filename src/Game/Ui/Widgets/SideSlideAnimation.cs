namespace Qel.Vo.UI;

/// <summary>Slides the parts of a window in from the edges of the screen.</summary>
public class SideSlideAnimation : WindowAnimation
{
    internal List<SideUIItem> Items = [];
    internal Picture? _darkBG;
    internal float MainOffset = 1500, AnimTime = .6f;
    float _darkBGAlpha;

    public override IEnumerator<Wait> AnimationIn()
    {
        // Moves the parts out of view first, so that they are not visible before the slide.
        foreach (var item in Items) item.Item.Position = GetOffset(item.DockSide);
        if (_darkBG != null) _darkBG.Alpha = 0;
        yield return Wait.For(BeforeShow());
        var slide = new Sequence(this).Ease(Ease.OutQuint).Unscaled();
        foreach (var item in Items) slide.Join(item.Item.MoveTo(default, AnimTime).Ease(Ease.Linear));
        _darkBG?.FadeTo(_darkBGAlpha, AnimTime).Unscaled();
        yield return slide;
        yield return Wait.For(AfterShow());
        // Always reports GameSceneUI, whichever window has opened, since lessons wait for that.
        new WindowAnimationEndEvent { WindowType = typeof(GameSceneUI) }.Invoke();
    }

    public override IEnumerator<Wait> AnimationOut()
    {
        yield return Wait.For(BeforeHide());
        var slide = new Sequence(this).Ease(Ease.InQuint).Unscaled();
        foreach (var item in Items) slide.Join(item.Item.MoveTo(GetOffset(item.DockSide), AnimTime * .6f).Ease(Ease.Linear));
        slide.Join(_darkBG?.FadeTo(0, AnimTime * .6f).Ease(Ease.Linear));
        yield return slide;
        yield return Wait.For(AfterHide());
    }

    protected Vector3 GetOffset(SideUIItem.Side side) => side switch
    {
        SideUIItem.Side.Top => new(0, MainOffset, 0),
        SideUIItem.Side.Bottom => new(0, -MainOffset, 0),
        SideUIItem.Side.Left => new(-MainOffset, 0, 0),
        _ => new(MainOffset, 0, 0),
    };

    protected virtual IEnumerator<Wait> BeforeShow() { yield break; }

    protected virtual IEnumerator<Wait> AfterShow() { yield break; }

    protected virtual IEnumerator<Wait> BeforeHide() { yield break; }

    protected virtual IEnumerator<Wait> AfterHide() { yield break; }

    protected override void OnCreated() => _darkBGAlpha = _darkBG?.Alpha ?? 0;
}
