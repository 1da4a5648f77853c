namespace Qel.Vo.UI;

/// <summary>Lets a popup bounce in over the dimmed game.</summary>
public partial class PopupAnimation : WindowAnimation
{
    internal SceneObject _root = null!;
    internal Picture _darkBG = null!;
    internal CanvasGroup _panelGroup = new();
    internal float[] _bounces = [1.05f, 1];
    internal float AnimTime = .2f;
    float _targetAlpha;
    List<Scroll> _scrollViews = [];

    public override IEnumerator<Wait> AnimationIn()
    {
        SetScrolling(false);
        (_root.Scale, _darkBG.Alpha, _panelGroup.Alpha) = (default, 0, 0);
        _panelGroup.FadeTo(1, AnimTime).Unscaled();
        _darkBG.FadeTo(_targetAlpha, AnimTime * _bounces.Length).Unscaled();
        foreach (var size in _bounces) yield return _root.ScaleTo(size, AnimTime).Ease(Ease.OutQuint).Unscaled();
        SetScrolling(true);
    }

    public override IEnumerator<Wait> AnimationOut()
    {
        _panelGroup.FadeTo(0, AnimTime).Unscaled();
        _root.ScaleTo(.5f, AnimTime).Unscaled().OnComplete(() => _root.Scale = default);
        yield return _darkBG.FadeTo(0, AnimTime * 2).Ease(Ease.OutQuint).Unscaled();
    }

    protected override void OnCreated()
    {
        _targetAlpha = _darkBG.Alpha;
        _scrollViews = Object.All<Scroll>();
    }

    // Scrolling is off while the popup grows.
    void SetScrolling(bool isOn)
    {
        foreach (var view in _scrollViews) view.Enabled = isOn;
    }
}
