namespace Qel.Vo.UI;

/// <summary>Flies the picture of a new button from the middle of the screen to its place.</summary>
public sealed class IconPresentationTweener : Component
{
    const float RestSeconds = 1, _flyTime = 1;

    readonly Dictionary<IconUIType, IconPresentationTarget> _targets = [];
    readonly UIListPool<IconTargetUI> _icons;
    Sequence? _flight;

    public IconPresentationTweener()
    {
        var place = Layers([]);
        _icons = new(() => new IconTargetUI(), place);
        Build(new SceneObject(new OverlayCanvasSortingOrder(SortOrderGroup.UI), [place]).With(new CanvasGroup { BlocksTouches = false }));
    }

    public sealed record IconPresentationTweenSettings(IconUIType IconUIType, Vector3 StartPosition, Action Action);

    public bool IsPlaying => _flight is { IsPlaying: true };

    public void RegisterIconTargets(IEnumerable<IconPresentationTarget> targets)
    {
        if (!GameLevelManager.IsCampOrInGameActivity()) return;
        foreach (var target in targets) _targets[target.IconUiType] = target;
    }

    public void MoveToPosition(IconPresentationTweenSettings settings)
    {
        var (icon, target) = (_icons.GetNext(), _targets[settings.IconUIType]);
        icon.SetIcon(settings.IconUIType);
        icon.Object.WorldPosition = settings.StartPosition;
        _flight = new Sequence(icon).Unscaled().Wait(RestSeconds)
            .Append(icon.DOChase(() => target.Position, _flyTime).Ease(Ease.InOutSine))
            .Join(icon.ScaleTo(LandingScale(icon, target), _flyTime))
            .OnComplete(settings.Action)
            .OnEnd(() =>
            {
                _icons.DeactiveAll();
                _flight = null;
                UIManager.Instance.Hide<IconPresentationWindow>();
            });
    }

    /// <summary>Whether the button exists in this place.</summary>
    internal bool CanPresent(IconUIType type) => _targets.ContainsKey(type);

    static float LandingScale(IconTargetUI icon, IconPresentationTarget target) =>
        target.Image.Object.Rect.Area.Size.X is > 0 and var width ? width / icon.Object.Rect.Area.Size.X : 1;
}
