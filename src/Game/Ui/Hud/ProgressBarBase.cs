namespace Qel.Vo;

/// <summary>A resource counter that runs to its new value, with an optional bar.</summary>
public class ProgressBarBase : ResourceItem
{
    const float Seconds = 1, PulseSeconds = .2f, PulseSize = 1.1f;

    internal Button? _infoWindowOpenButton, _plusInfoWindowOpenButton;
    float _currentVisualValue;
    Sequence? _activeAnimation;

    public Slider? Bar { get; init; }
    public int CurrentValue { get; private set; }
    public int CurrentMax { get; private set; }
    public float CurrentFill => CurrentMax == 0 ? 0 : CurrentValue / (float)CurrentMax;

    public float CurrentVisualValue
    {
        get => _currentVisualValue;
        set
        {
            _currentVisualValue = value;
            SetText(Amount((int)value));
        }
    }

    public override void UpdateValues() => (CurrentValue, CurrentMax) = (GetCurrentValue(), GetMaxValue());

    public override Tween? DisplayChanges(bool immediately)
    {
        _activeAnimation?.Complete();
        _activeAnimation?.Kill();
        _activeAnimation = null;
        if (immediately)
        {
            if (Bar != null) Bar.Value = CurrentFill;
            CurrentVisualValue = CurrentValue;
            return null;
        }
        _activeAnimation = new Sequence(this).Unscaled()
            .Join(Bar?.FillTo(CurrentFill, Seconds))
            .Join(Tween.Value(this, () => CurrentVisualValue, value => CurrentVisualValue = value, CurrentValue, Seconds));
        if (_icon != null) _activeAnimation.Insert(0, _icon.ScaleTo(PulseSize, PulseSeconds)).Insert(PulseSeconds, _icon.ScaleTo(1, PulseSeconds));
        return _activeAnimation;
    }

    protected override void OnStarted()
    {
        if (_infoWindowOpenButton != null) _infoWindowOpenButton.Click += OnClick;
        if (_plusInfoWindowOpenButton != null) _plusInfoWindowOpenButton.Click += OnClick;
    }

    void OnClick()
    {
        if (ResourceType == ResourceType.Crystal) UIManager.Instance.Show<StoreWindow>(new StoreWindowArgs(IsAutoShow: false));
        else UIManager.Instance.Show<ResourceInfoWindow>(new ResourceInfoWindowArgs(ResourceType));
    }
}
