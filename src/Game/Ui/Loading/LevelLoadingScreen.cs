namespace Qel.Vo;

/// <summary>Covers the game and blocks touches while the place changes.</summary>
public sealed partial class LevelLoadingScreen : SceneLookupSingleton<LevelLoadingScreen>
{
    readonly SceneObject _animationHolder = Layers([]), _blocker = new UIRaycastHandler().Fill().Hidden();
    readonly SupportButton _supportButton = new();
    readonly TextDotAnimation _loadingText = new() { _animationText = Label("", 36) };
    LevelLoadingScreenVisualBase? _animation;

    public LevelLoadingScreen()
    {
        _loadingText._animationText.Outline = 0x1B4B82;
        Build(new SceneObject(new OverlayCanvasSortingOrder(SortOrderGroup.SceneLoading),
        [
            _animationHolder, Fitted(0, Layers([_loadingText._animationText.With(_loadingText).At(Top, 0, 470).Size(560, 60).Hidden()]).Size(1280, 720)),
            _blocker, _supportButton.At(TopRight, 24, 24),
        ]));
    }

    /// <summary>True from the start of covering until the game is fully visible again.</summary>
    public bool IsClosed { get; private set; }
    public bool IsAnimating { get; private set; }
    public bool IsLocked => _blocker.Active;

    public void LockScreen() => _blocker.Active = true;

    public void UnlockScreen(bool disableCanvas = true) => _blocker.Active = false;

    public void CloseView(IngameActivityType screenType)
    {
        (IsClosed, IsAnimating) = (true, true);
        _animation?.Object.Destroy();
        _animation = screenType switch
        {
            IngameActivityType.Atlantis => new LevelLoadingScreenVisualAtlantis(),
            IngameActivityType.Madagascar => new LevelLoadingScreenVisualMadagascar(),
            _ => new LevelLoadingScreenVisualClouds(),
        };
        _animationHolder.Add(_animation);
        _animation.CloseView(() =>
        {
            IsAnimating = false;
            _loadingText.Object.Active = true;
            Run(_loadingText.DotAnimationRoutine(LocalizationManager.Instance.Translate("[loading_scene_change]").Replace("...", "")));
        });
        _supportButton.StartCount(-1);
    }

    public void OpenView(Action? onOpenedAction)
    {
        IsAnimating = true;
        _loadingText.Object.Active = false;
        _supportButton.StopCount();
        _supportButton.Hide();
        if (_animation.IsAlive()) _animation.OpenView(End);
        else End();

        void End()
        {
            (IsClosed, IsAnimating) = (false, false);
            onOpenedAction?.Invoke();
        }
    }
}
