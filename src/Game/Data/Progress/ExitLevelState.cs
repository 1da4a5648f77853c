namespace Qel.Vo;

/// <summary>The ways to leave a place.</summary>
public enum ExitLevelState
{
    None,
    Win,
    Clear,
    Suspend,
}
