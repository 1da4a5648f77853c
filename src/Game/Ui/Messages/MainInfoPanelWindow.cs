namespace Qel.Vo.UI;

/// <summary>A message that slides in from the top edge and disappears by itself.</summary>
[Window("Ui/MainInfoPanelWindow", WindowType.Widget, 0)]
public sealed partial class MainInfoPanelWindow : Window
{
    const float _animTime = .35f, Hidden = 220;

    Routine? _showingRoutine;
    Action? _onComplete;

    public override void UpdateWindow()
    {
        // A new message ends the one before it. Otherwise the time that waits for the numbers before a level would never begin.
        Complete();
        _showingRoutine?.Stop();
        Tween.KillAll(_panel);
        Object.Index = int.MaxValue;
        _panel.Position = new(0, Hidden, 0);
        var told = (MainPanelWindowArgs)Arguments!;
        _onComplete = told.OnComplete;
        _panel.MoveTo(Vector3.Zero, _animTime).Delay(told.StartDelay).Ease(Ease.OutBack).Unscaled();
        _showingRoutine = Run(ShowTexts(told));
    }

    public override void Hide(bool isClosed)
    {
        base.Hide(isClosed);
        Tween.KillAll(_panel);
    }

    /// <summary>Slides out early to free the top of the screen, unless some code waits for the message to end.</summary>
    internal void MakeRoom()
    {
        if (!IsShown || _onComplete != null) return;
        _showingRoutine?.Stop();
        Tween.KillAll(_panel);
        Leave(0);
    }

    protected override void OnCreated() => this.On<TutorDialogEvent>(e =>
    {
        if (e.IsShowing) MakeRoom();
    });

    IEnumerator<Wait> ShowTexts(MainPanelWindowArgs told)
    {
        if (told.StartDelay > 0) yield return Wait.RealSeconds(told.StartDelay);
        while (told.Texts is [var text, ..])
        {
            _mainText.Content = text;
            told.Texts.RemoveAt(0);
            yield return Wait.RealSeconds(told.TextDelay);
        }
        Leave(told.Delay);
    }

    void Complete()
    {
        var complete = _onComplete;
        _onComplete = null;
        complete?.Invoke();
    }

    void Leave(float delay) => _panel.MoveTo(new(0, Hidden, 0), _animTime).Delay(delay).Ease(Ease.InBack).Unscaled().OnComplete(() =>
    {
        Complete();
        UIManager.Instance.Hide<MainInfoPanelWindow>();
    });
}
