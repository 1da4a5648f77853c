namespace Qel.Vo;

/// <summary>At which edge of its target an arrow stands; the value turns it towards that.</summary>
public enum TutorialPointerDir
{
    Up = 0,
    Left = 90,
    Down = 180,
    Right = 270,
}
