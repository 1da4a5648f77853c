namespace Nuvi.Sketch;

/// <summary>Holds the game still for a window. Under a popup there may be another one: the last to go lets it run on.</summary>
sealed class WindowStandstill(Window window) : Component
{
    static readonly List<WindowStandstill> _open = [];

    Standstill _stopped;

    protected override void OnEnabled()
    {
        _stopped = window.Stops;
        _open.Add(this);
        if (_stopped.HasFlag(Standstill.Gameplay)) TimeController.IsGameplayPaused = true;
        if (_stopped.HasFlag(Standstill.Time)) TimeController.PauseTime();
    }

    protected override void OnDisabled()
    {
        _open.Remove(this);
        if (IsOver(Standstill.Gameplay)) TimeController.IsGameplayPaused = false;
        if (IsOver(Standstill.Time)) TimeController.ResumeTime();
    }

    bool IsOver(Standstill part) => _stopped.HasFlag(part) && !_open.Exists(other => other._stopped.HasFlag(part));
}
