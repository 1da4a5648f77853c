namespace Qel.Vo.Events
{
    public sealed class LevelTutorialConfiguratedEvent(Tutorial? tvButtonTutorial) : EventBase
    {
        public Tutorial? TvButtonTutorial { get; } = tvButtonTutorial;
    }

    public sealed class TutorialEndEvent(TutorialType tutorialType) : EventBase
    {
        public TutorialType TutorialType { get; } = tutorialType;
    }
}

namespace Qel.Events
{
    public sealed class ContextTutorialComplete(ContextTutors contextTutor) : EventBase
    {
        public ContextTutors ContextTutor { get; } = contextTutor;
    }

    public sealed class TutorialClickMaskShowEvent(bool isShow) : EventBase
    {
        public bool IsShow { get; } = isShow;
    }
}

namespace Qel.Vo.UI
{
    /// <summary>Raised when a speaker in a tutorial starts or stops talking.</summary>
    public sealed class TutorDialogEvent(bool isShowing) : EventBase
    {
        public bool IsShowing { get; } = isShowing;
    }
}
