namespace Qel.Vo.UI;

/// <summary>Presents a new button before it flies to its place. A tap skips the presentation.</summary>
[Window("Prefabs/UI/Windows/IconPresentation/IconPresentationWindow", WindowType.Window, 1)]
public sealed class IconPresentationWindow : Window
{
    const float _fadeTime = .2f, _buttonPresentationDelay = 1.6f;

    readonly Text _iconName = Label("", 36);
    readonly IconTargetUI _icon = new();
    readonly CanvasGroup _canvasGroup = new();
    readonly GoOnButton _skip = Piece(new GoOnButton(), []).Fill();
    [Inject] internal IconPresentationTweener _tweener = null!;
    bool _isOver;

    public IconPresentationWindow()
    {
        Picture shade = Shade();
        var container = Layers([_icon.At(Centre, 0, -40), _iconName.Size(700, 60).At(Centre, 0, 110)]);
        Build(Layers([shade, container, _skip]).With(_canvasGroup, _animation = new IconPresentationWindowAnimation(shade, container)));
    }

    public IconPresentationWindowArgs CurrentArguments => (IconPresentationWindowArgs)Arguments!;

    public override void UpdateWindow()
    {
        (_isOver, _canvasGroup.Alpha, _icon.Object.Active) = (false, 0, true);
        _canvasGroup.FadeTo(1, _fadeTime).Unscaled();
        _icon.SetIcon(CurrentArguments.IconType);
        _icon.PlayEffect(0);
        _iconName.Content = Localization.Translate(CurrentArguments.IconType.GetIconUIName());
        Run(WaitAndEnd());
    }

    public void OnHidePressed()
    {
        if (_isOver) return;
        _isOver = true;
        _canvasGroup.FadeTo(0, _fadeTime).Unscaled();
        var place = _icon.Object.WorldPosition;
        _icon.Object.Active = false;
        StartAnimation(CurrentArguments.IconType, place);
        UIManager.Instance.Hide();
    }

    public void StartAnimation(IconUIType iconType, Vector3 startPosition)
    {
        if (_tweener.IsPlaying) return;
        new OnboardingUIConditionUpdateEvent(true).Invoke();
        _tweener.MoveToPosition(new(iconType, startPosition, () =>
        {
            new OnboardingUIConditionUpdateEvent(false).Invoke();
            GlobalEnums.OneShotSoundType.QuestIconDrop.Play();
        }));
    }

    protected override void OnCreated() => _skip.Click += OnHidePressed;

    protected internal override Standstill Stops => Standstill.Time;

    IEnumerator<Wait> WaitAndEnd()
    {
        yield return Wait.RealSeconds(_fadeTime + _buttonPresentationDelay);
        OnHidePressed();
    }
}
