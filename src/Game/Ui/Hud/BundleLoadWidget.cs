using R3;
using LoadingState = Qel.Vo.BundleManager.BundleState.LoadingState;

namespace Qel.Vo;

/// <summary>A small progress ring that is shown while the pictures of another place are loading.</summary>
public sealed partial class BundleLoadWidget : Component, IFrame
{
    const float DoneSeconds = 2;

    BundleManager.BundleState? _curLoadingBundle;
    LoadingState _curLoadingState;
    IDisposable? _disposable;
    bool _skipUpdate;

    public static BundleLoadWidget? Instance { get; private set; }

    public static string GetLoadProgressString(float totalMb, float percents) =>
        string.Create(CultureInfo.InvariantCulture, $"{totalMb * percents:0.0}Mb/{totalMb:0.0}Mb");

    /// <summary>Follows the current download. Hidden when there is none.</summary>
    public void TryUpdateLoad()
    {
        Object.Active = BundleManager.TryGetCurLoading(out _curLoadingBundle);
        _disposable?.Dispose();
        if (_curLoadingBundle == null) return;
        _skipUpdate = false;
        UpdateLoadProgress(0);
        _disposable = _curLoadingBundle.CurLoadingState.Subscribe(OnStateChanged);
    }

    public void SetBubbleActive(bool isActive) => _bubble.Active = isActive;

    void IFrame.OnFrame()
    {
        if (_bubble.Active && Input.Touches is [{ Phase: TouchPhase.Began } touch, ..] && !_bubble.Rect.Contains(touch.Place)) SetBubbleActive(false);
        if (_curLoadingBundle != null && !_skipUpdate) UpdateLoadProgress(_curLoadingBundle.GetDowloadedPercents());
    }

    protected override void OnCreated()
    {
        Instance = this;
        _button.Click += () => SetBubbleActive(_curLoadingState == LoadingState.Loading);
        TryUpdateLoad();
    }

    protected override void OnDisabled()
    {
        _disposable?.Dispose();
        _disposable = null;
    }

    protected override void OnDestroyed()
    {
        if (Instance == this) Instance = null;
    }

    void UpdateLoadProgress(float share)
    {
        _fill.Fill = share;
        _precents.Content = $"{(int)(share * 100)}%";
        _loadProgress.Content = GetLoadProgressString(MathUtil.BytesToMb(_curLoadingBundle!.BundleLoadSize), share);
    }

    void OnStateChanged(LoadingState state)
    {
        _curLoadingState = state;
        var hasFailed = state == LoadingState.Error;
        (_errorStatus.Active, _loadingStatus.Active) = (hasFailed, !hasFailed);
        (_doneCheck.Active, _loadingContent.Active) = (state == LoadingState.Loaded, state == LoadingState.Loading);
        if (hasFailed) UIManager.Instance.Show<NetworkErrorPopup>(new NetworkErrorPopup.NetworkErrorPopupArg(NetworkErrorPopupType.LoadResourcesError));
        if (state is not (LoadingState.Error or LoadingState.Loaded)) return;
        SetBubbleActive(false);
        _skipUpdate = true;
        if (hasFailed) return;
        UpdateLoadProgress(1);
        Run(Leave());
    }

    // Shows the tick for a moment, and then the next download.
    IEnumerator<Wait> Leave()
    {
        yield return Wait.RealSeconds(DoneSeconds);
        TryUpdateLoad();
    }
}
