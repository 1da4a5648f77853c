namespace Qel.Vo;

/// <summary>Shows how long an actor must still be held until the long tap takes effect.</summary>
public sealed class LongTapVisualizationController : Component
{
    const float _progressBarYOffset = 90;

    readonly LongTapRadialBar _longTapRadialBar = new();
    float _progressBarShowDelay = .15f;
    Actor? _currentChosenActor;

    [Inject] internal CameraBehaviour _cameraBehaviour = null!;

    public LongTapVisualizationController() => Build(new SceneObject(new OverlayCanvasSortingOrder(SortOrderGroup.UIBack, -100), [_longTapRadialBar]));

    /// <summary>Shortens the delay for short long taps, so that the ring is visible for at least half of the time.</summary>
    public void CheckProgressBarShowDelay(float maxProgressInSec) => _progressBarShowDelay = Math.Min(_progressBarShowDelay, maxProgressInSec / 2);

    protected override void OnCreated()
    {
        this.On<LongTapStateWaiterEvent>(OnLongTap);
        this.On<OnBeginDragActor>(e => _currentChosenActor = e.TargetActor);
    }

    void OnLongTap(LongTapStateWaiterEvent e)
    {
        if (!_currentChosenActor.IsAlive() || !_currentChosenActor.IsUserInteracted || !_currentChosenActor.HaveTapAction() || e.Phase == LongTapStateWaiterEvent.LongTapPhase.Stop)
        {
            _longTapRadialBar.Hide();
            return;
        }
        if (e.Phase == LongTapStateWaiterEvent.LongTapPhase.Start)
        {
            CheckProgressBarShowDelay(e.MaxProgressInSec);
            _longTapRadialBar.Show(_cameraBehaviour.Camera.ToScreen(_currentChosenActor.TransformPosition), _progressBarYOffset, _progressBarShowDelay);
        }
        else _longTapRadialBar.UpdateProgressValues(e.MaxProgressInSec - _progressBarShowDelay, e.CurrentProgressInSec);
    }
}
