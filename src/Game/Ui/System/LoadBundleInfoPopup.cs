using R3;
using LoadingState = Qel.Vo.BundleManager.BundleState.LoadingState;

namespace Qel.Vo;

/// <summary>Shows the loading progress of a place's pictures, and takes the player there when they are loaded.</summary>
[Window("Ui/LoadBundleInfoPopup", WindowType.Window, 0)]
public sealed partial class LoadBundleInfoPopup : Window, IFrame
{
    public sealed class LoadBundleInfoPopupArg(BundleInfo bundleInfo) : IWindowArgs
    {
        public BundleInfo BundleInfo { get; } = bundleInfo;
        public BundleManager.BundleState? BundleState { get; set; }
        public Action? OnFinishAction { get; set; }
        public bool IsButtonsAvtive { get; set; }
        public bool ActivateAllowStateOnStart { get; set; }
    }

    IDisposable? _disposable;
    bool _skipUpdate;

    LoadBundleInfoPopupArg PopupArg => (LoadBundleInfoPopupArg)Arguments!;
    BundleManager.BundleState State => PopupArg.BundleState!;

    protected override void OnCreated()
    {
        _startLoadButton.Click += StartLoad;
        _cancelLoadButton.Click += CancelLoad;
    }

    protected override void OnEnabled()
    {
        UpdateLoadProgress(0);
        _skipUpdate = false;
        _startLoadButton.Object.Active = false;
        _buttons.Active = PopupArg.IsButtonsAvtive;
        if (PopupArg.ActivateAllowStateOnStart)
        {
            PopupArg.ActivateAllowStateOnStart = false;
            ActivateAllowState(isStartLoadButton: true);
        }
        Follow();
    }

    protected override void OnDisabled() => _disposable?.Dispose();

    void IFrame.OnFrame()
    {
        if (State.LoadingProcess != null && !_skipUpdate) UpdateLoadProgress(State.GetDowloadedPercents());
    }

    void Follow()
    {
        _disposable?.Dispose();
        _disposable = State.CurLoadingState.Subscribe(state => OnStateChanged(state).Forget());
    }

    void UpdateLoadProgress(float share)
    {
        if (State.CurLoadingState.Value == LoadingState.Cancel) share = 0;
        _loadProcess.Value = share;
        _loadProgress.Content = BundleLoadWidget.GetLoadProgressString(MathUtil.BytesToMb(State.BundleLoadSize), share);
    }

    void ActivateAllowState(bool isStartLoadButton)
    {
        PopupArg.IsButtonsAvtive = _buttons.Active = true;
        (_startLoadButton.Object.Active, _cancelLoadButton.Object.Active) = (isStartLoadButton, !isStartLoadButton);
    }

    void StartLoad()
    {
        PlayerProfile.Instance.UiModel.IsBgLoadAllowed = true;
        BundleManager.CacheBundle(PopupArg.BundleInfo);
        if (!BundleManager.TryGetCurLoading(out var loading)) return;
        PopupArg.BundleState = loading;
        ActivateAllowState(isStartLoadButton: false);
        _skipUpdate = false;
        Follow();
    }

    void CancelLoad()
    {
        AssetDownloadRequestHolder.AbortWebRequests();
        State.CurLoadingState.Value = LoadingState.None;
        _skipUpdate = true;
        UpdateLoadProgress(0);
        ActivateAllowState(isStartLoadButton: true);
    }

    async Task OnStateChanged(LoadingState state)
    {
        switch (state)
        {
            case LoadingState.Loaded:
                _skipUpdate = true;
                UpdateLoadProgress(1);
                UIManager.Instance.Hide<LoadBundleInfoPopup>();
                BundleLoadWidget.Instance?.TryUpdateLoad();
                PopupArg.OnFinishAction?.Invoke();
                break;
            case LoadingState.Error:
                UIManager.Instance.Show<NetworkErrorPopup>(new NetworkErrorPopup.NetworkErrorPopupArg(NetworkErrorPopupType.LoadResourcesError));
                PopupArg.IsButtonsAvtive = true;
                await AsyncTaskHelper.WaitForEvent<WindowHideEvent>(e => e is { IsClosed: true, Window: NetworkErrorPopup });
                ActivateAllowState(isStartLoadButton: true);
                break;
            case LoadingState.Cancel:
                UpdateLoadProgress(0);
                ActivateAllowState(isStartLoadButton: true);
                break;
        }
    }
}
