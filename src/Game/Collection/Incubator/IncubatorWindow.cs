namespace Qel.Vo.UI;

/// <summary>The window of a hatchery. It takes an egg, or shows the remaining time and ways to shorten it.</summary>
[Window("Ui/IncubatorWindow", WindowType.Popup, 0)]
public sealed partial class IncubatorWindow : Window
{
    [Inject] public IPlaygroundLayersContainer PlaygroundLayers { get; internal set; } = null!;

    public IncubatorWindowArgs CurrentArguments => (IncubatorWindowArgs)Arguments!;

    public override void UpdateWindow()
    {
        DisableAllStates();
        var incubator = CurrentArguments.Incubator;
        if (incubator.IsEmpty) _selectState.Enable(this);
        else _processingState.Enable(this);
        UpdateTitle();
    }

    protected override void OnCreated()
    {
        _infoButton.Click += () => UIManager.Instance.Show<IncubatorWindowInfo>();
        this.On<LocalizationUpdateEvent>(_ => UpdateTitle());
    }

    protected override void OnDisabled() => DisableAllStates();

    void DisableAllStates()
    {
        _selectState.Disable();
        _processingState.Disable();
    }

    void UpdateTitle()
    {
        if (Arguments == null) return;
        var type = CurrentArguments.Incubator.StaticData!.ObjectType;
        _title.Content = $"{ActorsHelpers.GetLocalizedName(type)} {ActorsHelpers.GetActorLevelString(type, isFullLabel: true)}";
    }
}
