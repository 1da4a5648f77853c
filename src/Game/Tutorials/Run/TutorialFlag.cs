namespace Qel.Vo;

[Flags]
public enum TutorialFlag
{
    None,

    /// <summary>The tutorial starts even when a window is open.</summary>
    CanShowOverUi,
}
