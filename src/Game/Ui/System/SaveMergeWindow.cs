namespace Qel.Vo;

[Window("Ui/SaveMergeWindow", WindowType.Popup, 2)]
public sealed partial class SaveMergeWindow : Window
{
    public sealed class SaveMergeWindowArg : IWindowArgs
    {
        public required RemoteSaveData CloudSave { get; init; }

        /// <summary>True for the cloud's copy.</summary>
        public required Action<bool> OnChooseResult { get; init; }
        public required Action OnCancel { get; init; }
    }
}
