namespace Qel.Vo;

/// <summary>How a place is left.</summary>
public enum ExitLevelState
{
    None,
    Win,
    Clear,
    Suspend,
}
