namespace Qel.Vo.UI;

/// <summary>A progress bar that shows its value by the visible part of a picture.</summary>
public class RadialBarBase : Component, IAnimationCallbackReceiver
{
    const float Seconds = 1;

    internal Picture? _fillingImage;
    Tween? _currentFillTween;
    float _currentValue, _currentVisualValue;

    public float MaxValue { get; set; }

    public float CurrentValue
    {
        get => _currentValue;
        set => _currentValue = Math.Clamp(value, 0, MaxValue);
    }

    public float CurrentVisualValue
    {
        get => _currentVisualValue;
        set
        {
            _currentVisualValue = value;
            ShowShare(MaxValue > 0 ? Math.Clamp(value / MaxValue, 0, 1) : 0);
        }
    }

    public virtual void UpdateValues() { }

    public virtual Tween? DisplayChanges(bool immediately)
    {
        _currentFillTween?.Kill();
        _currentFillTween = null;
        if (!immediately) return _currentFillTween = Tween.Value(this, () => CurrentVisualValue, value => CurrentVisualValue = value, CurrentValue, Seconds).Unscaled();
        CurrentVisualValue = CurrentValue;
        return null;
    }

    public virtual Tween? UpdateValuesAnimated(bool immediately)
    {
        UpdateValues();
        return DisplayChanges(immediately || !Object.IsAwake);
    }

    protected virtual void ShowShare(float share)
    {
        if (_fillingImage != null) _fillingImage.Fill = share;
    }
}
