namespace Qel.Vo;

/// <summary>A short text beside a button that fades in and out. Requests within three seconds after a hint are ignored.</summary>
public sealed partial class ButtonHint : Component
{
    public sealed record HintSettings(Colour Color, Material Material);

    const int SecondsDelay = 3;
    const float _animationDuration = 2.4f;

    static readonly Curve _animationCurve = [0, (1, .08), (1, .85), (0, 1)];

    int _lastShowTime;
    Tween? _activeTween;

    public void TryShowHint(string message, HintSettings? settings = null)
    {
        if (TimeController.Timestamp - _lastShowTime < SecondsDelay) return;
        _lastShowTime = TimeController.Timestamp;
        _activeTween?.Kill();
        Object.Active = true;
        (_message.Colour, _message.Material) = settings is { } own ? (own.Color, own.Material) : (_defaultSettings.Color, _defaultSettings.Material);
        (_message.Content, _canvasGroup.Alpha) = (message, 0);
        SetCount("");
        _activeTween = Tween.Value(this, () => 0, share => _canvasGroup.Alpha = _animationCurve.At(share), 1, _animationDuration)
            .Ease(Ease.Linear).Unscaled().OnComplete(() => Object.Active = false);
    }

    public void SetCount(string count)
    {
        _count.Content = count;
        _count.Object.Active = count != "";
    }
}
