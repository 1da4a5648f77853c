namespace Qel.Vo;

[Flags]
public enum TutorialFlag
{
    None,

    /// <summary>Starts whatever window is open.</summary>
    CanShowOverUi,
}
