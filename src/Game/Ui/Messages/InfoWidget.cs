namespace Qel.Vo;

/// <summary>A short message that pops up, rises and disappears.</summary>
[Window("Ui/InfoWidget", WindowType.Widget, 0)]
public sealed partial class InfoWidget : Window
{
    const float _startScaleDuration = .25f, _firstWaitDelay = .04f, _moveYDuration = .63f, _moveValue = 100, _secondWaitDelay = .35f, _hideDuration = .22f, _letterDuration = .04f;

    Sequence? _sequence;

    public enum AlertType { Alert = 0, Info = 1 }

    public sealed class InfoWidgetArg : IWindowArgs
    {
        public string Text = "";
        public AlertType Type = AlertType.Info;
        public float StartYPosition;

        /// <summary>1 is the normal speed; higher values are faster, and 2 shows the message at once.</summary>
        public float AnimationSpeed { get; set; } = 1;
    }

    /// <summary>Shows a message about something that has happened. key is the key of its text.</summary>
    internal static void Tell(string key, float speed = 1) => UIManager.Instance.Show<InfoWidget>(new InfoWidgetArg { Text = Localization.Translate(key), AnimationSpeed = speed });

    /// <summary>Shows why an action was not possible.</summary>
    internal static void Warn(string key, float speed = 1, float height = 0) =>
        UIManager.Instance.Show<InfoWidget>(new InfoWidgetArg { Text = Localization.Translate(key), Type = AlertType.Alert, AnimationSpeed = speed, StartYPosition = height });

    public override void UpdateWindow()
    {
        var told = (InfoWidgetArg)Arguments!;
        var pace = Math.Max(0, 2 - told.AnimationSpeed);
        Object.Index = int.MaxValue;
        _state.Activate(told.Type);
        _sequence?.Kill();
        (_text.Content, _canvasGroup.Alpha) = (told.Text, 1);
        (_toast.Scale, _toast.Position) = (Vector3.Zero, new(0, told.StartYPosition, 0));
        var risen = _startScaleDuration * pace + _firstWaitDelay * pace;
        _sequence = new Sequence(this).Unscaled()
            .Append(_toast.ScaleTo(1, _startScaleDuration * pace).Ease(Ease.OutBack))
            .Insert(risen, _toast.MoveTo(new(0, told.StartYPosition + _moveValue, 0), _moveYDuration * pace))
            .Insert(risen + Math.Max(_secondWaitDelay, told.Text.Length * _letterDuration), _canvasGroup.FadeTo(0, _hideDuration * pace))
            .OnComplete(() => Object.Active = false);
    }
}
