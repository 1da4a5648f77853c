namespace Qel.Vo.UI;

/// <summary>Somebody begins to talk in a lesson, or has done so.</summary>
public sealed class TutorDialogEvent(bool isShowing) : EventBase
{
    public bool IsShowing { get; } = isShowing;
}
